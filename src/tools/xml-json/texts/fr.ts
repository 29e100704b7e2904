import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur XML-JSON – Dans les deux sens',
    description:
      'Convertissez du XML en JSON et du JSON en XML, attributs compris. Vos données restent sur votre appareil.',
    keywords: ['XML en JSON', 'JSON en XML', 'convertisseur XML', 'attributs XML'],
  },
  input: 'Entrée {format}',
  convert: 'Convertir',
  output: 'Sortie {format}',
  failed: 'Échec de la conversion\u00A0: {reason}',
  checkInput: 'Vérifiez votre saisie',
} satisfies Texts;
