/*
 * Holds the Korean wording for the QR code file transfer, from the page head to the error
 * messages. Everything sits in one default object whose groups follow the course of a transfer on
 * either device. The strings are templates where they contain a name in braces and finished text
 * elsewhere. Type checking against Texts guards the keys, while the wording and the slots inside
 * it are left to the translator's care.
 */
import type {Texts} from './en.ts';

/**
 * The particles 이 and 으로 are attached straight to {surface} in sendStatus and scanDetail. They
 * suit a name that ends in a consonant sound; one ending in a vowel would call for 가 and 로, so
 * these sentences depend on what fills the slot. scanning.remaining puts its number last, so a
 * count of 7 starts the line with "남은 데이터 블록: 7". The quoted ‘재개’ in paused repeats
 * playing.resume, and ‘파일 받기’ in choice.introduction repeats roles.receive.title.
 */
export default {
  head: {
    title: '광학 파일 전송 – QR 코드로 파일 보내기',
    description:
      '네트워크 없이 두 기기 간에 파일을 옮기세요. 한쪽 화면에 연속으로 나타나는 QR 코드를 다른 쪽 카메라로 읽습니다.',
    keywords: ['오프라인 파일 전송', '움직이는 QR 코드', '휴대폰 전송', '웹 파일 전송', '네트워크 없이 전송'],
  },
  roles: {
    send: {
      title: '파일 보내기',
      line: '파일을 연속된 QR 코드로 표시합니다.',
    },
    receive: {
      title: '파일 받기',
      line: '카메라를 열고 보내는 기기의 화면을 계속 스캔합니다.',
    },
  },
  offlineNotice: '화면의 QR 코드와 상대 기기의 카메라만으로 전송합니다. 네트워크나 서버가 필요하지 않습니다.',
  surface: 'The app',
  choice: {
    heading: '보낼 파일 선택',
    introduction: '작은 파일에 적합합니다. 다른 기기에서 ‘파일 받기’를 열고 카메라로 이 화면의 QR 코드를 비추세요.',
    choose: '파일 선택',
    preparing: 'QR 코드 준비 중…',
    preparingStatus: 'Preparing QR frames…',
    limit: '최대 1개 파일까지 지원 {limit}',
    sample: '샘플 파일 보내기',
    back: '보내기·받기 선택으로 돌아가기',
  },
  playing: {
    heading: '받는 기기로 계속 스캔하세요',
    changeFile: '파일 변경',
    code: '빠르게 바뀌는 파일 전송용 QR 코드',
    loop: '반복 재생 회차 {loop}',
    frames: '{frame} / {length} 프레임',
    firstFrame: '첫 프레임 준비 중',
    progress: '현재 재생 회차 진행률',
    pause: '일시 정지',
    resume: '재개',
    end: '전송 종료',
    notice:
      '네트워크 연결 없이 화면과 카메라만으로 전송합니다. 수신이 완료되면 보내는 기기에서 QR 코드 재생을 직접 중지하세요.',
  },
  sendStatus: {
    active: '오프라인 QR 전송 · {fps} FPS',
    'background-paused':
      '{surface}이 백그라운드로 전환되어 QR 전송이 일시 정지되었습니다. 돌아오면 자동으로 재개됩니다.',
    resumed: '{surface}으로 돌아왔습니다. QR 전송이 자동으로 재개되었습니다.',
  },
  paused: {
    title: '전송 일시 중단',
    detail: "다음의 '재개'를 선택하여 QR 전송을 계속하세요",
    status: '전송이 일시 정지되어 프레임을 보내지 않고 있습니다. 계속하려면 ‘재개’를 선택하세요.',
  },
  stopped: {
    title: '전송이 예상치 못하게 중단됨',
    detail: '아래 오류를 확인한 뒤 파일을 다시 선택하세요',
    status: '전송이 예기치 않게 중단되었습니다. 아래 오류 안내를 따르세요.',
  },
  scanning: {
    heading: '보내는 화면을 카메라로 계속 비추세요',
    introduction: '두 기기 모두 잠그지 말고 이 화면을 열어 두세요. 중복된 프레임은 진행률에 영향을 주지 않습니다.',
    waiting: '파일 정보 대기 중',
    startAnywhere: '어느 지점에서든 시작 가능',
    receiving: '받는 중',
    blocks: '{received} / {total} 데이터 블록 · {percent}%',
    progress: '파일 수신 진행률',
    notSeen: '검출되지 않음 — 네모난 네 구석을 모두 포함시켜 주세요. 초점을 기다리고 반사광을 피하세요.',
    remainingUnknown: '파일이 인식되면 남은 블록 수가 표시됩니다',
    remaining: '남은 데이터 블록: {count} · 프레임 내에 전체 QR를 유지',
    verifying: '모든 데이터 블록 디코딩 완료 · 무결성 검증 중',
    camera: '파일 QR 코드 스캔용 카메라 화면',
    cancel: '받기 취소',
  },
  guidance: {
    searching: '4개의 QR 모서리를 프레임 안에 포함하세요',
    'too-far': 'QR 코드가 너무 작습니다 — 더 가까이 다가가서 프레임의 대부분을 채우세요',
    'too-close': 'QR 코드가 프레임을 벗어남 — 후퇴하세요',
    focus: '포커스가 부족하거나 반사가 있음 — 고정하세요',
    aligned: 'QR 코드가 프레임 전체에 포함되어 있습니다 — 움직이지 마세요',
  },
  rates: {
    label: '수신 속도',
    valid: '유효 {value} fps',
    speed: '속도 {value} KB/s',
    camera: '카메라 {value} FPS',
  },
  scanDetail: {
    active: '오프라인 광학 수신 · 서버 연결 없음',
    'background-paused': '{surface}이 백그라운드로 전환되어 스캔이 일시 정지되었습니다. 돌아오면 자동으로 재개됩니다.',
    resumed: '{surface}으로 돌아왔습니다. 스캔이 자동으로 재개되었습니다.',
  },
  complete: {
    heading: '파일 검증 완료',
    save: '파일 저장',
    share: '파일 공유',
    another: '다른 파일 받기',
  },
  errors: {
    size: '비어 있지 않은 파일을 선택하고, 크기가 {limit} 이하이어야 합니다.',
    unreadable: '파일을 읽을 수 없습니다. 다른 파일을 시도하세요.',
    frames: 'QR 프레임 생성에 실패했습니다. 파일을 다시 선택하세요.',
    camera: '카메라가 열리지 않았습니다. 시스템 설정에서 이 앱이 카메라를 사용할 수 있도록 허용하세요.',
    decoder: '고속 QR 디코더가 로드되지 않았습니다. 수신기를 다시 열어주세요.',
    integrity: '파일이 아직 검증되지 않았습니다. 올바른 프레임을 복구 할 수 있도록 스캔을 계속하십시오.',
  },
} satisfies Texts;
