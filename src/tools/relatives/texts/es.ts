import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Términos de parentesco en chino – Cómo llamar a cada familiar',
    description: 'Indica un parentesco paso a paso y descubre cómo se llama a ese familiar en chino.',
    keywords: ['calculadora de parentesco', 'parientes en chino', 'tratamientos familiares', '亲戚称呼'],
  },
  chain: 'Relación:',
  self: 'Yo',
  term: 'Término de parentesco chino',
  startHint: 'Empieza por ti mismo, luego elige cada relación en orden.',
  undo: 'Anular el paso anterior',
  reset: 'Volver a empezar',
  privacy: 'Tus opciones permanecen en este dispositivo.',
  groups: {
    elder: 'Progenitores',
    peer: 'Hermanos y hermanas',
    junior: 'Hijos e hijas',
    spouse: 'Cónyuge',
  },
  relations: {
    f: 'Padre',
    m: 'Madre',
    ob: 'Hermano mayor',
    lb: 'Hermano menor',
    os: 'Hermana mayor',
    ls: 'Hermana menor',
    s: 'Hijo',
    d: 'Hija',
    h: 'Marido',
    w: 'Esposa',
  },
} satisfies Texts;
