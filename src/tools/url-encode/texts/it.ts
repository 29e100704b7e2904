import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica URL – Codifica percentuale',
    description: 'Codifica i caratteri speciali per usarli in un URL o decodifica un testo in codifica percentuale.',
    keywords: ['codifica URL', 'decodifica URL', 'codifica percentuale', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Inserisci il testo o l’URL da codificare…',
  },
  decode: {
    placeholder: 'Inserisci il testo o l’URL da decodificare…',
  },
  failure: 'Conversione non riuscita: il formato non è valido',
} satisfies Texts;
