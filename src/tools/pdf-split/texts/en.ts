const texts = {
  head: {
    title: 'Split PDF – Extract Pages and Ranges',
    description:
      'Split a PDF into single pages or page ranges and save the parts as a ZIP. The file stays on your device.',
    keywords: ['split PDF', 'PDF splitter', 'extract PDF pages', 'separate PDF'],
  },
  picker: {
    prompt: 'Drop one PDF here or choose a file from your device',
    hint: 'Up to 50 MB and 200 pages',
    buttonLabel: 'Choose a PDF file',
  },
  summary: '{pageCount} pages · {size}',
  method: {
    legend: 'Split method',
    pages: 'Save every page separately',
    ranges: 'Split by page ranges',
  },
  ranges: {
    label: 'Page ranges',
    placeholder: 'Example: 1-3,5,8-10',
    help: 'Each comma-separated range becomes one PDF, delivered together in a ZIP file.',
  },
  refusals: {
    type: 'Choose a PDF file.',
    size: 'The PDF must be 50 MB or smaller.',
    tooManyPages: 'The PDF cannot exceed {maxPages} pages.',
    unreadable: 'This PDF could not be read. It may be encrypted, damaged, or unsupported.',
  },
  status: {
    reading: 'Reading the PDF…',
    pages: 'Splitting every page…',
    ranges: 'Extracting the selected ranges…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: 'Enter pages from 1 to {pageCount} in a format such as 1-3,5,8-10.',
    other: 'This PDF could not be split. Choose the file again and retry.',
  },
  save: 'Save ZIP',
  share: 'Share ZIP',
  note: 'Your PDF is processed in this browser and never uploaded',
};

export type Texts = typeof texts;
export default texts;
