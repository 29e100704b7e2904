import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Pièce d’identité sur A4',
    description:
      'Alignez le recto et le verso d’une carte, précisez l’usage en filigrane et imprimez en taille réelle sur une page A4.',
    keywords: ["carte d'identité", "pièce d'identité", 'A4', 'recto verso', 'photocopie', 'PDF', 'watermark'],
  },
} satisfies Texts;
