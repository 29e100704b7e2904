import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Messaggio monouso',
    description: 'Condividi un testo con un link crittografato, da aprire una sola volta entro cinque minuti.',
    keywords: [
      'segreto monouso',
      'messaggio usa e getta',
      'condivisione temporanea di testo',
      'nota che si autodistrugge',
      'distruggi dopo la lettura',
      'codice breve',
    ],
  },
} satisfies Texts;
