import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Documento d’identità su A4',
    description:
      'Allinea fronte e retro di un documento, indica lo scopo in filigrana e stampa a grandezza reale su una pagina A4.',
    keywords: ["carta d'identità", "documento d'identità", 'A4', 'fronte e retro', 'fotocopia', 'PDF', 'watermark'],
  },
} satisfies Texts;
