import type {Texts} from './en.ts';

export default {
  home: {
    title: ['매일 쓰는 도구를', '바로 꺼내 쓰세요.'],
    intro: '글자 수를 세고, 이미지를 압축하고, PDF를 정리하고, 코드를 다듬으세요.',
    offline: '핵심 기능 오프라인 지원',
    local: '기기에서 파일 처리',
    tools: '가지 도구',
    messageTitle: '일회용 메시지 보내기',
    messageText: '한 번만 열리는 링크나 기기 한 대 전용 오프라인 QR 코드로 보내세요.',
    transferTitle: '광학 파일 전송',
    transferText: 'QR 코드를 카메라로 읽어 파일을 옮기세요.',
  },
  favorites: {
    title: '즐겨찾기',
    intro: '자주 쓰는 도구를 이 기기에 저장합니다. 별을 눌러 추가하거나 제거하세요.',
  },
  settings: {
    title: '설정',
    intro: '핵심 기능은 오프라인에서도 작동합니다.',
    language: '언어',
    network: '네트워크',
    networkText: '일회용 링크를 만들려면 인터넷 연결이 필요합니다',
    data: '데이터',
    dataText: '파일 처리와 일회용 메시지 암호화는 이 기기에서 이루어집니다',
    keys: 'Vok 키',
    keysText: '수신용 QR 코드의 키는 이 기기가 보호하며 메시지를 열면 삭제합니다',
    help: '도움말 및 정보',
    website: '웹사이트 및 온라인 도구',
    websiteText: '브라우저에서 열리며 인터넷 연결이 필요합니다',
    privacy: '개인정보 보호 안내',
    privacyText: '기기 내 처리, Vok QR, 일회용 링크',
    about: 'Quorvane 정보',
    aboutText: '제품 원칙과 업데이트',
    version: '버전 {version} · 다국어 오프라인 에디션',
  },
  notFound: {
    title: '페이지를 찾을 수 없습니다',
    text: '찾으시는 페이지가 존재하지 않습니다.',
    home: '홈으로 돌아가기',
  },
  messages: {
    title: '일회용 메시지',
    intro: '특정 기기로 오프라인 QR 메시지를 보내거나, 받는 사람이 웹에서 열 수 있는 링크를 만드세요.',
    description: '기기 한 대로 오프라인 QR 메시지를 보내거나, 받는 사람이 웹에서 한 번만 열 수 있는 링크를 만드세요.',
  },
} satisfies Texts;
