import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur de hachage – SHA-1, SHA-256 et SHA-512',
    description: 'Calculez sur votre appareil les empreintes SHA-1, SHA-256, SHA-384 et SHA-512 d’un texte.',
    keywords: ['générateur de hash', 'SHA-256', 'SHA-512', 'SHA-1', 'somme de contrôle'],
  },
  placeholder: 'Saisissez le texte à hacher…',
  hint: 'Les quatre empreintes se mettent à jour dès que vous cessez de taper.',
  note: 'Traitement complet dans votre navigateur — aucune donnée ne quitte votre appareil',
} satisfies Texts;
