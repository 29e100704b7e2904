import type {Texts} from './en.ts';

export default {
  send: '컴퓨터로 보내기',
  close: '결과로 돌아가기',
  instruction:
    '컴퓨터에서 다음 주소를 여세요 {address}. ‘카메라 열기’를 선택한 뒤 컴퓨터에 파일 검증 완료가 표시될 때까지 아래 코드를 스캔하세요.',
  preparing: 'QR 코드 준비 중…',
  failed: '코드를 생성할 수 없습니다. 파일 이름을 확인하거나 파일을 다시 생성하세요.',
  limit: '광학 전송은 비어 있지 않은 10 MB 이하의 파일을 지원합니다. 먼저 파일을 압축하거나 크기를 줄이세요.',
  qr: '파일 전송용 애니메이션 QR 코드',
  pause: '재생 일시 정지',
  resume: '재생 재개',
} satisfies Texts;
