import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinesische Verwandtschaftsbezeichnungen finden',
    description:
      'Geben Sie Schritt für Schritt an, wie Sie mit jemandem verwandt sind, und finden Sie die chinesische Bezeichnung dafür.',
    keywords: ['Verwandtschaftsrechner', 'chinesische Verwandte', 'Anrede in der Familie', '亲戚称呼'],
  },
  chain: 'Beziehung:',
  self: 'Ich',
  term: 'chinesischer Familienbezeichnung',
  startHint: 'Beginnen Sie mit sich selbst und wählen Sie dann jede Beziehung nacheinander.',
  undo: 'Letzten Schritt rückgängig machen',
  reset: 'Neu beginnen',
  privacy: 'Deine Einstellungen bleiben auf diesem Gerät.',
  groups: {
    elder: 'Eltern',
    peer: 'Geschwister',
    junior: 'Kinder',
    spouse: 'Ehepartner',
  },
  relations: {
    f: 'Vater',
    m: 'Mutter',
    ob: 'Älterer Bruder',
    lb: 'Jüngerer Bruder',
    os: 'Ältere Schwester',
    ls: 'Jüngere Schwester',
    s: 'Sohn',
    d: 'Tochter',
    h: 'Ehemann',
    w: 'Ehefrau',
  },
} satisfies Texts;
