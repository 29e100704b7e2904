import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지를 PDF로 변환 – JPG, PNG, WebP',
    description: 'JPG, PNG, WebP 이미지를 원하는 순서로 놓고 PDF 하나로 저장하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['이미지 PDF 변환', 'JPG PDF 변환', 'PNG PDF 변환', '사진 PDF 변환'],
  },
  picker: {
    prompt: '이곳에 이미지를 놓거나 장치에서 파일을 선택하세요',
    hint: '지원 기기에서는 JPG, PNG, WebP 및 HEIC를 사용할 수 있습니다. 최대 20장, 전체 용량 100 MB 및 총 8,000만 화소까지 지원합니다.',
    buttonLabel: '이미지 선택',
  },
  refusals: {
    type: 'JPG, PNG, WebP 또는 장치가 지원하는 HEIC 이미지를 선택하세요.',
    size: '각 이미지는 25MB 이하여야 합니다.',
    count: '최대 {limit}개의 이미지를 추가할 수 있습니다.',
    totalSize: '결합된 이미지 크기는 100MB를 초과할 수 없습니다.',
  },
  list: {
    heading: '페이지 순서',
    summary: '{count} 이미지 · {size}',
  },
  pageSize: {
    label: '페이지 크기',
    a4: 'A4 (자동 방향 조정)',
    original: '이미지 크기에 맞춤',
  },
  margin: {
    label: '페이지 마진',
    none: '없음',
    small: '소형',
    large: '대형',
  },
  create: 'PDF 생성',
  creating: 'PDF 생성 중...',
  status: {
    converting: '이미지 변환 중...',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: '이미지 한 장당 4,000만 화소를 초과할 수 없습니다.',
    totalPixels: '이미지 전체의 화소 수는 8,000만 이하여야 합니다.',
    unreadable: '“{name}"읽을 수 없습니다. 제거하고 다시 시도하십시오. 다른 이미지와 순서는 유지됩니다.',
    other: 'PDF를 생성할 수 없습니다. 사용 가능한 저장 공간을 확인하고 다시 시도하세요.',
  },
  note: '이미지는 이 브라우저에서 처리되며 업로드되지 않습니다',
} satisfies Texts;
