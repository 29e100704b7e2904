import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Termes de parenté en chinois – Comment appeler ses proches',
    description: 'Composez un lien de parenté pas à pas et trouvez le terme chinois qui désigne ce proche.',
    keywords: ['calculateur de liens de parenté', 'famille chinoise', 'appellations familiales', '亲戚称呼'],
  },
  chain: 'Relation :',
  self: 'Moi',
  term: 'Terme chinois de parenté',
  startHint: "Commencez par vous-même, puis choisissez chaque relation dans l'ordre.",
  undo: "Annuler l'étape précédente",
  reset: 'Recommencer',
  privacy: 'Vos choix restent sur ce dispositif.',
  groups: {
    elder: 'Parents',
    peer: 'Frères et sœurs',
    junior: 'Enfants',
    spouse: 'Conjoint',
  },
  relations: {
    f: 'Père',
    m: 'Mère',
    ob: 'Frère aîné',
    lb: 'Frère cadet',
    os: 'Sœur aînée',
    ls: 'Sœur cadette',
    s: 'Fils',
    d: 'Fille',
    h: 'Mari',
    w: 'Épouse',
  },
} satisfies Texts;
