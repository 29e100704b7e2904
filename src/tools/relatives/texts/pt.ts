import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Termos de parentesco em chinês – O que chamar a cada familiar',
    description: 'Indique um parentesco passo a passo e descubra o nome que se dá a esse familiar em chinês.',
    keywords: ['calculadora de parentesco', 'parentes em chinês', 'formas de tratamento na família', '亲戚称呼'],
  },
  chain: 'Relação:',
  self: 'Eu',
  term: 'termo de parentesco chinês',
  startHint: 'Começa por ti, depois escolhe cada relação por ordem.',
  undo: 'Desfazer o passo anterior',
  reset: 'Recomeçar',
  privacy: 'As suas escolhas ficam neste dispositivo.',
  groups: {
    elder: 'Pais',
    peer: 'Irmãos e irmãs',
    junior: 'Filhos e filhas',
    spouse: 'Cônjuge',
  },
  relations: {
    f: 'Pai',
    m: 'Mãe',
    ob: 'Irmão mais velho',
    lb: 'Irmão mais novo',
    os: 'Irmã mais velha',
    ls: 'Irmã mais nova',
    s: 'Filho',
    d: 'Filha',
    h: 'Marido',
    w: 'Esposa',
  },
} satisfies Texts;
