import type {Texts} from './en.ts';

export default {
  head: {
    title: '중국어 친족 호칭 – 친척을 부르는 말 찾기',
    description: '가족 관계를 차례로 선택해 그 친척을 중국어로 어떻게 부르는지 찾아보세요.',
    keywords: ['가족 관계 계산기', '중국 친척', '가족 호칭', '亲戚称呼'],
  },
  chain: '관계:',
  self: '나',
  term: '중국 가족 관계 용어',
  startHint: '자신부터 시작한 후, 각 관계를 순서대로 선택합니다.',
  undo: '이전 단계 취소',
  reset: '처음부터 다시 시작',
  privacy: '선택하신 내용은 이 기기에서만 유지됩니다.',
  groups: {
    elder: '부모',
    peer: '형제자매',
    junior: '자녀',
    spouse: '배우자',
  },
  relations: {
    f: '아버지',
    m: '어머니',
    ob: '손위 남자 형제',
    lb: '남동생',
    os: '손위 여자 형제',
    ls: '여동생',
    s: '아들',
    d: '딸',
    h: '남편',
    w: '아내',
  },
} satisfies Texts;
