import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Termini di parentela in cinese – Come chiamare i parenti',
    description: 'Componi un legame di parentela passo dopo passo e scopri come si chiama quel parente in cinese.',
    keywords: ['calcolatore di parentela', 'parenti cinesi', 'appellativi familiari', '亲戚称呼'],
  },
} satisfies Texts;
