import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur de mots de passe – Aléatoires et robustes',
    description:
      'Générez sur votre appareil des mots de passe aléatoires et robustes, avec la longueur et les caractères de votre choix.',
    keywords: ['générateur de mots de passe', 'mot de passe aléatoire', 'mot de passe fort', 'mot de passe sécurisé'],
  },
  heading: 'Mots de passe générés',
  generating: 'Génération des mots de passe…',
  length: 'Longueur du mot de passe : {length}',
  symbolSet: 'Jeu de symboles',
  symbolSets: {
    common: 'Symboles courants (recommandé)',
    extended: 'Symboles étendus',
  },
  available: 'Disponibles : ',
  generate: 'Générer 5 nouveaux mots de passe',
  note: 'Générés dans votre navigateur avec {call} — les mots de passe ne quittent jamais votre appareil',
} satisfies Texts;
