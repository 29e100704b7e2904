import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Trasferimento ottico – Invia file con i codici QR',
    description:
      'Trasferisci un file tra due dispositivi senza rete: uno mostra una sequenza di codici QR, l’altro li legge con la fotocamera.',
    keywords: [
      'trasferimento file offline',
      'QR animato',
      'trasferimento tra telefoni',
      'trasferimento file via web',
      'trasferimento senza rete',
    ],
  },
} satisfies Texts;
