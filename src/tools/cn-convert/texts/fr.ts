import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinois simplifié et traditionnel',
    description: 'Convertissez les caractères chinois courants entre formes simplifiées et traditionnelles.',
    keywords: ['convertisseur de chinois', 'chinois simplifié', 'chinois traditionnel', '繁简转换'],
  },
} satisfies Texts;
