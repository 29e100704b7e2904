import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ausweis auf A4',
    description:
      'Beide Ausweisseiten ausrichten, den Zweck als Wasserzeichen ergänzen und in Originalgröße auf eine A4-Seite drucken.',
    keywords: [
      'Personalausweis',
      'Identitätsnachweis',
      'A4',
      'Vorder- und Rückseite',
      'Ausweiskopie',
      'PDF',
      'Wasserzeichen',
    ],
  },
} satisfies Texts;
