import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinois simplifié et traditionnel',
    description: 'Convertissez les caractères chinois courants entre formes simplifiées et traditionnelles.',
    keywords: ['convertisseur de chinois', 'chinois simplifié', 'chinois traditionnel', '繁简转换'],
  },
  s2t: 'chinois simplifié → traditionnel',
  t2s: 'Traditionnel → Simplifié',
  simplified: 'Saisir les caractères simplifiés',
  traditional: 'Saisir les caractères traditionnels',
  help: 'Le résultat se met à jour en fonction de ce que vous tapez ou du sens choisi.',
  result: 'texte converti',
  privacy: 'Votre texte reste sur ce dispositif.',
} satisfies Texts;
