import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 병합 – 여러 PDF를 하나로 합치기',
    description: '여러 PDF를 원하는 순서로 놓고 파일 하나로 병합하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['PDF 합치기', 'PDF 병합', 'PDF 결합', 'PDF 하나로'],
  },
  picker: {
    prompt: 'PDF를 여기에 놓거나 장치에서 파일을 선택하세요',
    hint: '최대 20개 파일, 총 100MB, 병합 후 200페이지까지 가능',
    buttonLabel: 'PDF 파일 선택',
  },
  refusals: {
    type: '추가할 수 있는 파일은 PDF뿐입니다. 다른 파일 형식은 제거한 후 다시 시도하세요.',
    size: '각 PDF 파일은 50MB 이하여야 합니다.',
    count: '한 번에 최대 {max}개의 PDF 파일을 병합할 수 있습니다.',
    totalSize: '합쳐진 파일 크기는 100MB를 초과할 수 없습니다.',
  },
  list: {
    heading: '병합 순서',
    summary: '{count} 파일 · {size}',
  },
  failures: {
    tooFewFiles: '최소 2개 이상의 PDF 파일을 추가하세요.',
    tooManyPages: '병합된 PDF 파일은 최대 {max}페이지를 초과할 수 없습니다.',
    unreadable: '“{name}"읽을 수 없습니다. 그 파일을 제거하고 다시 시도하십시오. 다른 파일과 순서는 유지됩니다.',
    other: '병합된 파일을 생성할 수 없습니다. 사용 가능한 저장 공간을 확인한 후 다시 시도하세요.',
  },
  status: {
    reading: 'PDF 읽기…',
    writing: '병합된 파일 생성 중…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: '파일은 이 브라우저에서 처리되며 업로드되지 않습니다',
} satisfies Texts;
