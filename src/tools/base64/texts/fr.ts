import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur Base64 – Compatible Unicode',
    description:
      'Encodez du texte en Base64 et décodez-le, accents et émojis compris. Tout se passe sur votre appareil.',
    keywords: ['encoder en Base64', 'décoder du Base64', 'texte en Base64', 'Base64 en texte'],
  },
  encode: {
    label: 'Encoder',
    inputLabel: 'Texte à encoder',
    placeholder: 'Saisissez le texte à encoder…',
    heading: 'Résultat encodé',
    failure: 'Échec de l’encodage',
  },
  decode: {
    label: 'Décoder',
    inputLabel: 'Chaîne Base64',
    placeholder: 'Saisissez la chaîne Base64 à décoder…',
    heading: 'Résultat décodé',
    failure: 'Échec du décodage : ce n’est pas une chaîne Base64 valide',
  },
} satisfies Texts;
