const texts = {
  head: {
    title: 'Merge PDF – Combine Several PDFs into One',
    description: 'Arrange PDF files and combine them into one document. The files stay on your device.',
    keywords: ['merge PDF', 'combine PDFs', 'PDF merger', 'join PDF files'],
  },
  picker: {
    prompt: 'Drop PDFs here or choose files from your device',
    hint: 'Up to 20 files, 100 MB total, and 200 pages after merging',
    buttonLabel: 'Choose PDF files',
  },
  refusals: {
    type: 'Only PDF files can be added. Remove other file types and try again.',
    size: 'Each PDF must be 50 MB or smaller.',
    count: 'You can merge up to {max} PDFs at once.',
    totalSize: 'The combined file size must not exceed 100 MB.',
  },
  list: {
    heading: 'Merge order',
    summary: '{count} files · {size}',
  },
  failures: {
    tooFewFiles: 'Add at least two PDF files.',
    tooManyPages: 'The merged PDF cannot exceed {max} pages.',
    unreadable:
      '“{name}” could not be read. Remove that file and try again; the other files and their order are preserved.',
    other: 'The merged file could not be created. Check available storage and try again.',
  },
  status: {
    reading: 'Reading PDFs…',
    writing: 'Creating the merged file…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'Files are processed in this browser and never uploaded',
};

export type Texts = typeof texts;
export default texts;
