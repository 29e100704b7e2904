import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Termini di parentela in cinese – Come chiamare i parenti',
    description: 'Componi un legame di parentela passo dopo passo e scopri come si chiama quel parente in cinese.',
    keywords: ['calcolatore di parentela', 'parenti cinesi', 'appellativi familiari', '亲戚称呼'],
  },
  chain: 'Relazione:',
  self: 'Io',
  term: 'Termine cinese di parentela',
  startHint: 'Inizia con te, poi scegli ogni relazione in ordine.',
  undo: "Annulla l'ultimo passo",
  reset: 'Ricomincia',
  privacy: 'Le tue scelte rimangono su questo dispositivo.',
  groups: {
    elder: 'Genitori',
    peer: 'Fratelli e sorelle',
    junior: 'Figli e figlie',
    spouse: 'Coniuge',
  },
  relations: {
    f: 'Padre',
    m: 'Madre',
    ob: 'Fratello maggiore',
    lb: 'Fratello minore',
    os: 'Sorella maggiore',
    ls: 'Sorella minore',
    s: 'Figlio',
    d: 'Figlia',
    h: 'Marito',
    w: 'Moglie',
  },
} satisfies Texts;
