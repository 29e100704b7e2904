const texts = {
  head: {
    title: 'Image to PDF – Convert JPG, PNG, and WebP',
    description: 'Arrange JPG, PNG, or WebP images and save them as one PDF. The images stay on your device.',
    keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF', 'photos to PDF'],
  },
  picker: {
    prompt: 'Drop images here or choose files from your device',
    hint: 'JPG, PNG, WebP, and HEIC on supported devices. Up to 20 images, 100 MB, and 80 million pixels total',
    buttonLabel: 'Choose images',
  },
  refusals: {
    type: 'Choose JPG, PNG, WebP, or a HEIC image your device supports.',
    size: 'Each image must be 25 MB or smaller.',
    count: 'You can add up to {limit} images.',
    totalSize: 'The combined image size must not exceed 100 MB.',
  },
  list: {
    heading: 'Page order',
    summary: '{count} images · {size}',
  },
  pageSize: {
    label: 'Page size',
    a4: 'A4 (auto orientation)',
    original: 'Match each image',
  },
  margin: {
    label: 'Page margin',
    none: 'None',
    small: 'Small',
    large: 'Large',
  },
  create: 'Create PDF',
  creating: 'Creating PDF…',
  status: {
    converting: 'Converting images…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: 'Each image must be 40 million pixels or smaller.',
    totalPixels: 'Images must contain no more than 80 million pixels in total.',
    unreadable: '“{name}” could not be read. Remove it and try again; the other images and their order are preserved.',
    other: 'The PDF could not be created. Check available storage and try again.',
  },
  note: 'Images are processed in this browser and never uploaded',
};

export type Texts = typeof texts;
export default texts;
