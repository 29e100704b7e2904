import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur Base64 – Compatible Unicode',
    description:
      'Encodez du texte en Base64 et décodez-le, accents et émojis compris. Tout se passe sur votre appareil.',
    keywords: ['encoder en Base64', 'décoder du Base64', 'texte en Base64', 'Base64 en texte'],
  },
  decode: {
    inputLabel: 'Chaîne Base64',
    placeholder: 'Saisissez la chaîne Base64 à décoder…',
    failure: 'Échec du décodage : ce n’est pas une chaîne Base64 valide',
  },
} satisfies Texts;
