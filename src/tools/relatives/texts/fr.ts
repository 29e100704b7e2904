import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Termes de parenté en chinois – Comment appeler ses proches',
    description: 'Composez un lien de parenté pas à pas et trouvez le terme chinois qui désigne ce proche.',
    keywords: ['calculateur de liens de parenté', 'famille chinoise', 'appellations familiales', '亲戚称呼'],
  },
} satisfies Texts;
