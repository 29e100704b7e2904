import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mise en forme SQL – Des requêtes lisibles',
    description: 'Mettez en forme vos requêtes SQL selon votre dialecte, avec l’indentation que vous préférez.',
    keywords: ['formateur SQL', 'formater du SQL', 'indenter du SQL', 'requête SQL lisible'],
  },
} satisfies Texts;
