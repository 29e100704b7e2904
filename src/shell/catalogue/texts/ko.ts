/*
 * Defines the Korean texts of the tool catalogue as constant data, with category labels in one
 * branch and the wording of each tool in the other. Consumers reach a text through the same kind
 * of stable key whatever the display language, so only the values are Korean. The type import
 * links the object to the shape declared in en.ts during compilation and leaves no import behind
 * at run time. The default export is the module's sole output, and no call or setup is needed
 * before reading it.
 */
import type {Texts} from './en.ts';

/**
 * Many keywords are written as one word where the visible text has spaces: the name 'QR 코드 리더'
 * sits beside the keyword 'QR코드리더'. A plain substring search for the unspaced form would miss the
 * name and match the keyword, so adding spaces for neatness would change what can be found.
 * Others, such as '읽으면 사라지는 메시지' and '200 KB', do contain spaces, so code cannot assume either
 * form. No key is a bare integer, so listing the tools by key follows the order written here, and
 * moving an entry changes that order. Since satisfies runs no code, data altered after compilation
 * is not checked.
 */
export default {
  categories: {
    writing: '글쓰기',
    code: '개발 도구',
    translate: '번역',
    utility: '유틸리티',
  },
  tools: {
    'json-formatter': {
      name: 'JSON 서식 지정',
      description: 'JSON을 보기 좋게 정리하고 압축·검증하며 CSV나 YAML로 변환합니다.',
    },
    'password-gen': {
      name: '비밀번호 생성기',
      description: '길이와 문자 종류를 지정해 강력한 무작위 비밀번호를 생성합니다.',
    },
    '2fa-authenticator': {
      name: '2단계 인증기',
      description: 'Base32 비밀 키나 otpauth URI로 TOTP 코드를 기기에서 생성합니다.',
      keywords: ['2fa', 'TOTP', '인증앱', '일회용비밀번호', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: '지정한 기기 한 대에서 한 번만 열 수 있는 QR 메시지를 오프라인으로 보냅니다.',
      keywords: ['vok', '오프라인메시지', '일회용QR코드', '수신용QR코드'],
    },
    'burn-after-reading': {
      name: '일회용 비밀 메시지',
      description: '5분 안에 웹에서 한 번만 열 수 있는 암호화 링크로 텍스트를 공유합니다.',
      keywords: [
        '일회용비밀',
        '일회용메시지',
        '임시텍스트공유',
        '자동삭제메모',
        '읽으면 사라지는 메시지',
        '짧은수령코드',
      ],
    },
    'uuid-gen': {
      name: 'UUID 생성기',
      description: 'UUID v4를 표준, 하이픈 없음, 대문자 형식으로 한꺼번에 생성합니다.',
    },
    base64: {
      name: 'Base64 인코더',
      description: '한글을 포함한 유니코드 텍스트를 Base64로 인코딩하거나 디코딩합니다.',
    },
    'color-convert': {
      name: '색상 변환기',
      description: 'HEX, RGB, HSL 색상 코드를 변환하고 색을 바로 확인합니다.',
    },
    'word-counter': {
      name: '글자 및 단어 수 세기',
      description: '글자, 단어, 문장, 단락 수와 예상 읽기 시간을 보여 줍니다.',
    },
    timestamp: {
      name: '타임스탬프 변환기',
      description: 'Unix 타임스탬프와 날짜를 초와 밀리초 단위로 서로 변환합니다.',
    },
    'url-encode': {
      name: 'URL 인코더',
      description: 'URL의 특수 문자를 인코딩하거나 디코딩합니다.',
    },
    'html-escape': {
      name: 'HTML 이스케이프',
      description: 'HTML 특수 문자를 이스케이프하거나 원래 문자로 되돌립니다.',
    },
    'text-diff': {
      name: '텍스트 비교',
      description: '두 텍스트를 비교해 추가되거나 삭제된 부분을 강조해 보여 줍니다.',
    },
    'case-convert': {
      name: '대소문자 변환기',
      description: 'camelCase, snake_case, kebab-case, PascalCase 등으로 변환합니다.',
    },
    'cron-gen': {
      name: 'Cron 표현식 생성기',
      description: '프리셋으로 Cron 표현식을 만들고 각 항목의 내용을 확인합니다.',
    },
    'qr-code': {
      name: 'QR 코드 생성기',
      description: '텍스트나 URL로 QR 코드를 만들어 PNG로 저장합니다.',
    },
    'qr-reader': {
      name: 'QR 코드 리더',
      description: 'QR 코드 이미지를 선택하면 텍스트나 링크를 기기에서 읽어 냅니다.',
      keywords: ['QR코드리더', 'QR코드해독', 'QR코드스캔', 'QR이미지인식'],
    },
    'optical-transfer': {
      name: '광학 파일 전송',
      description: '연속으로 바뀌는 QR 코드로 두 기기 간에 파일을 오프라인으로 전송합니다.',
      keywords: ['오프라인파일전송', '움직이는QR코드', '휴대폰전송', '웹파일전송', '네트워크없이전송'],
    },
    'pdf-merge': {
      name: 'PDF 병합',
      description: '여러 PDF를 원하는 순서로 기기에서 파일 하나로 병합합니다.',
      keywords: ['PDF합치기', 'PDF결합', 'PDF병합기'],
    },
    'pdf-split': {
      name: 'PDF 분할',
      description: 'PDF를 한 페이지씩 또는 범위별로 분할해 ZIP으로 저장합니다.',
      keywords: ['PDF나누기', 'PDF분할기', 'PDF페이지추출'],
    },
    'image-privacy': {
      name: '사진 가리기 및 콜라주',
      description: '개인정보를 가리고, 텍스트 워터마크를 넣고, 스크린샷을 한 장으로 이어 붙입니다.',
      keywords: ['가림처리', '프라이버시', '마스킹', '워터마크', '이어붙이기', '콜라주', '화면캡처'],
    },
    'id-card-a4': {
      name: '신분증 A4 배치',
      description: '신분증 양면을 맞추고 용도 워터마크를 넣어 A4 한 장에 실제 크기로 인쇄할 수 있습니다.',
      keywords: ['주민등록증', '신원확인', 'A4', '앞뒷면', '사본', 'PDF', '워터마크'],
    },
    'image-to-pdf': {
      name: '이미지를 PDF로 변환',
      description: 'JPG, PNG, WebP 이미지를 순서대로 하나의 PDF로 변환합니다.',
      keywords: ['이미지PDF변환', 'JPG PDF변환', 'PNG PDF변환'],
    },
    'image-compress': {
      name: '이미지 압축',
      description: '사진을 원하는 파일 크기 이하로 줄이거나 화질을 직접 선택합니다.',
      keywords: ['사진용량줄이기', '목표용량', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '이미지 크기 조정',
      description: '비율 유지 여부와 출력 형식을 선택해 이미지의 너비와 높이를 변경합니다.',
      keywords: ['이미지리사이즈', '사진크기변경', '이미지크기조절'],
    },
    'image-crop': {
      name: '이미지 자르기',
      description: '드래그해서 이미지를 자르고 자주 쓰는 비율과 출력 형식을 선택합니다.',
      keywords: ['이미지크롭', '온라인이미지자르기', '사진자르기'],
    },
    'markdown-preview': {
      name: '마크다운 미리보기',
      description: '마크다운을 작성하면서 변환된 HTML을 실시간으로 미리 봅니다.',
    },
    'hash-gen': {
      name: '해시 생성기',
      description: '텍스트의 SHA-1, SHA-256, SHA-384, SHA-512 해시를 생성합니다.',
    },
    'base-convert': {
      name: '진법 변환기',
      description: '숫자를 2진수, 8진수, 10진수, 16진수로 서로 변환합니다.',
    },
    'unit-converter': {
      name: '단위 변환기',
      description: '일상 단위와 기술 단위를 변환하고 전력, 냉각, 데이터 센터 용량을 계산합니다.',
      keywords: ['단위환산', '측정단위변환', 'kVA계산기', '냉동톤', 'PUE계산기'],
    },
    'cn-convert': {
      name: '중국어 간체·번체 변환',
      description: '자주 쓰는 중국어 한자를 간체와 번체로 서로 변환합니다.',
      keywords: ['중국어변환기', '중국어간체자', '중국어번체자', '繁简转换'],
    },
    'rmb-convert': {
      name: '위안화 금액 한자 표기',
      description: '위안화 금액을 영수증과 청구서에 쓰는 정식 한자 숫자로 표기합니다.',
      keywords: ['위안화갖은자', '위안화한자표기', 'CNY', '금액용한자숫자', '人民币大写'],
    },
    pinyin: {
      name: '중국어 병음 변환',
      description: '한자를 성조 부호나 성조 숫자가 붙은 병음 또는 성조 없는 병음으로 변환합니다.',
      keywords: ['병음변환기', '한자', '표준중국어', '로마자표기', '汉字转拼音'],
    },
    relatives: {
      name: '중국어 친족 호칭',
      description: '가족 관계를 차례로 선택해 그 친척의 중국어 호칭을 찾습니다.',
      keywords: ['가족관계계산기', '중국친척', '가족호칭', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWT 디코더',
      description: 'JWT를 디코딩해 헤더, 페이로드, 만료 여부를 보여 줍니다.',
    },
    'sql-format': {
      name: 'SQL 서식 지정',
      description: 'SQL 종류와 들여쓰기를 선택해 쿼리를 보기 좋게 정리합니다.',
    },
    'image-format': {
      name: '이미지 형식 변환기',
      description: '이미지를 PNG, JPEG, WebP 형식으로 빠르게 변환합니다.',
    },
    'regex-test': {
      name: '정규식 테스터',
      description: '정규식을 실시간으로 테스트하고 일치하는 부분을 강조해 보여 줍니다.',
    },
    'json-to-ts': {
      name: 'JSON을 TypeScript로 변환',
      description: 'JSON 객체를 TypeScript 인터페이스로 자동 변환합니다.',
    },
    'text-clean': {
      name: '텍스트 정리',
      description: '중복 줄을 제거하고, 줄을 정렬하고, 공백을 없애 텍스트를 정리합니다.',
    },
    'unicode-convert': {
      name: '유니코드 변환기',
      description: '텍스트와 \\uXXXX 형식의 유니코드를 서로 변환합니다.',
    },
    'utf8-encode': {
      name: 'UTF-8 인코더',
      description: '텍스트와 UTF-8 16진수 바이트를 서로 변환합니다.',
    },
    'hex-encode': {
      name: '16진수 인코더',
      description: '텍스트를 16진수로 변환하고 다시 텍스트로 되돌립니다.',
    },
    'escape-encode': {
      name: '이스케이프 인코더',
      description: 'JavaScript escape/unescape 방식으로 특수 문자를 변환합니다.',
    },
    'js-formatter': {
      name: 'JS/HTML 서식 지정',
      description: 'JavaScript와 HTML 코드를 빠르게 정리하거나 압축합니다.',
    },
    'css-formatter': {
      name: 'CSS 서식 지정',
      description: 'CSS 코드를 알맞은 들여쓰기로 정리하거나 압축합니다.',
    },
    'json-escape': {
      name: 'JSON 이스케이프 및 압축',
      description: 'JSON 문자열을 이스케이프하거나 원래대로 되돌리고 압축합니다.',
    },
    'morse-code': {
      name: '모스 부호',
      description: '텍스트와 모스 부호를 서로 변환하고 소리로 재생합니다.',
    },
    'xml-json': {
      name: 'XML-JSON 변환기',
      description: 'XML과 JSON을 속성까지 포함해 서로 변환합니다.',
    },
  },
} satisfies Texts;
