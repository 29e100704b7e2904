import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR 코드 생성기 – PNG로 저장',
    description: '텍스트나 웹 주소로 QR 코드를 만들어 PNG 이미지로 저장하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['QR 코드 생성기', 'QR 코드 만들기', 'QR 코드 PNG', 'URL QR 코드'],
  },
  workspace: 'QR 코드 모드',
  tabList: 'QR 코드 모드를 선택하세요',
  plain: {
    tab: '표준 QR',
    hint: '기본적인 암호화되지 않은 QR 코드입니다. 누구나 이를 보유하면 내용을 읽을 수 있습니다.',
    loading: '표준 QR 코드 로딩 중…',
  },
  vok: {
    tab: 'Vok 암호화',
    hint: 'Vok QR 메시지는 종단 간 암호화됩니다. 수신용 QR을 생성한 장치만이 QR 메시지를 한 번만 열 수 있습니다. 모드를 전환하면 민감한 내용이 숨기며 카메라가 멈춥니다.',
    loading: 'Vok 암호화 기능을 불러오는 중…',
  },
  form: {
    label: '텍스트 또는 URL',
    size: '크기',
    hint: '입력하거나 크기를 변경할 때마다 QR 코드가 자동으로 업데이트됩니다.',
    failure: 'QR 코드를 생성할 수 없어요. 입력 값을 확인하고 다시 시도해 주세요.',
    image: 'QR 코드',
    save: 'QR 코드 저장',
    share: 'QR 코드 공유',
    copy: '텍스트 복사',
  },
} satisfies Texts;
