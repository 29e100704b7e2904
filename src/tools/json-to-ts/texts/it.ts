import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Da JSON a TypeScript – Genera interfacce',
    description: 'Genera interfacce TypeScript da un oggetto JSON. I dati restano sul tuo dispositivo.',
    keywords: ['da JSON a TypeScript', 'interfaccia TypeScript', 'tipi JSON', 'generare interfacce'],
  },
} satisfies Texts;
