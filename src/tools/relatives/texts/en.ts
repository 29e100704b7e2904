const texts = {
  head: {
    title: 'Chinese Kinship Terms – What to Call Your Relatives',
    description: 'Build a family relationship step by step and find the Chinese term for that relative.',
    keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
  },
  chain: 'Relationship:',
  self: 'Me',
  term: 'Chinese kinship term',
  startHint: 'Start from yourself, then choose each relation in order.',
  undo: 'Undo last step',
  reset: 'Start over',
  privacy: 'Your choices stay on this device.',
  groups: {
    elder: 'Parents',
    peer: 'Siblings',
    junior: 'Children',
    spouse: 'Spouse',
  },
  relations: {
    f: 'Father',
    m: 'Mother',
    ob: 'Older brother',
    lb: 'Younger brother',
    os: 'Older sister',
    ls: 'Younger sister',
    s: 'Son',
    d: 'Daughter',
    h: 'Husband',
    w: 'Wife',
  },
};

export type Texts = typeof texts;
export default texts;
