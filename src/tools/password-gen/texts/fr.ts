import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur de mots de passe – Aléatoires et robustes',
    description:
      'Générez sur votre appareil des mots de passe aléatoires et robustes, avec la longueur et les caractères de votre choix.',
    keywords: ['générateur de mots de passe', 'mot de passe aléatoire', 'mot de passe fort', 'mot de passe sécurisé'],
  },
} satisfies Texts;
