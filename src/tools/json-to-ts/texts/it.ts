import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Da JSON a TypeScript – Genera interfacce',
    description: 'Genera interfacce TypeScript da un oggetto JSON. I dati restano sul tuo dispositivo.',
    keywords: ['da JSON a TypeScript', 'interfaccia TypeScript', 'tipi JSON', 'generare interfacce'],
  },
  rootName: 'Nome dell’interfaccia radice',
  input: 'Input JSON',
  convert: 'Converti in TypeScript',
  output: 'Output TypeScript',
  outputHint: 'Le interfacce TypeScript appariranno qui…',
  blank: 'Inserisci prima il JSON',
  invalid: 'JSON non valido: {reason}',
} satisfies Texts;
