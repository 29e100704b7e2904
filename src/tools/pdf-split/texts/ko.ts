import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 분할 – 페이지별, 범위별로 나누기',
    description: 'PDF를 한 페이지씩 또는 원하는 범위별로 분할해 ZIP으로 저장하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['PDF 나누기', 'PDF 분할', 'PDF 페이지 추출', 'PDF 분리'],
  },
  picker: {
    prompt: '하나의 PDF를 여기에 놓거나 장치에서 파일을 선택하세요',
    hint: '최대 50MB, 200페이지',
    buttonLabel: 'PDF 파일 선택',
  },
  summary: '{pageCount} 페이지 · {size}',
  method: {
    legend: '분할 방법',
    pages: '각 페이지를 별도로 저장',
    ranges: '페이지 범위 기준 분할',
  },
  ranges: {
    label: '페이지 범위',
    placeholder: '예: 1-3,5,8-10',
    help: '쉼표로 구분된 각 범위가 PDF 하나가 되며, ZIP 파일 하나로 묶입니다.',
  },
  refusals: {
    type: 'PDF 파일 선택',
    size: 'PDF는 50MB 이하여야 합니다.',
    tooManyPages: 'PDF는 {maxPages}페이지를 초과할 수 없습니다.',
    unreadable: '이 PDF는 읽기 어려워요. 암호화되어 있거나 손상되었거나 지원되지 않을 수 있어요.',
  },
  status: {
    reading: 'PDF를 읽는 중…',
    pages: '페이지를 분할 중입니다…',
    ranges: '선택한 범위를 추출 중…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: '1부터 {pageCount}까지의 페이지를 1-3,5,8-10과 같은 형식으로 입력하세요.',
    other: '이 PDF를 분할할 수 없습니다. 파일을 다시 선택하고 시도하세요.',
  },
  save: 'ZIP 저장',
  share: 'ZIP 공유',
  note: '당신의 PDF는 이 브라우저에서 처리되며 업로드되지 않습니다',
} satisfies Texts;
