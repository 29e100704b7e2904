const texts = {
  head: {
    title: 'QR Code Generator – Save as PNG',
    description:
      'Turn text or a web address into a QR code and save it as a PNG image. The code is created on your device.',
    keywords: ['QR code generator', 'create QR code', 'QR code PNG', 'URL to QR code'],
  },
  workspace: 'QR code mode',
  tabList: 'Choose a QR code mode',
  plain: {
    tab: 'Standard QR',
    hint: 'A standard QR code without encryption. Anyone who has it can read its content.',
    loading: 'Loading standard QR codes…',
  },
  vok: {
    tab: 'Vok encrypted',
    hint: 'Vok QR messages are end-to-end encrypted. Only the device that created the inbox code can open a message, and only once. Switching modes hides sensitive content and stops the camera.',
    loading: 'Loading Vok encryption…',
  },
  form: {
    label: 'Text or URL',
    size: 'Size',
    hint: 'The QR code updates as you type or change its size.',
    failure: 'The QR code could not be created. Shorten the text and try again.',
    image: 'QR code',
    save: 'Save QR code',
    share: 'Share QR code',
    copy: 'Copy text',
  },
};

export type Texts = typeof texts;
export default texts;
