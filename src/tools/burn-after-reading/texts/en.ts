const texts = {
  head: {
    title: 'One-Time Secret',
    description: 'Create a one-time link online or pick up a message on the website',
    keywords: [
      'one time secret',
      'one-time message',
      'temporary text sharing',
      'self destructing note',
      'burn after reading',
      'short code',
    ],
  },
  composer: {
    title: 'Create a one-time link',
    ready: 'Your link is ready',
    expired: 'Link expired',
    back: 'Back',
    instructions:
      'Internet required. When you create the link, the app encrypts your message on this device. Your recipient can open it once on the web within 5 minutes, without installing the app.',
    message: 'Message',
    placeholder: 'Write a message to be read once',
    bytes: 'UTF-8 bytes',
    tooLong: 'Shorten your message to create a link.',
    create: 'Create link',
    creating: 'Creating…',
    caution:
      'The message can be picked up once within 5 minutes. The link and pickup code both grant access. Share them only with your recipient.',
    until: 'Expires at',
    code: 'Pickup code',
    share: 'Share full link',
    copyLink: 'Copy link',
    copyCode: 'Copy code and web address',
    linkCopied: 'Link copied.',
    codeCopied: 'Pickup code and web address copied.',
    another: 'Write a new message',
    pickupSite: 'Enter the pickup code at',
    pickupInstructions: 'Enter the pickup code on this page',
    expiredHint: 'The pickup window has ended. Write a new message to create another link.',
    shareFailed: 'Couldn’t open sharing. Try again or copy the link.',
    copyFailed: 'Couldn’t copy. Try again or use the share button.',
    createFailed: 'Couldn’t create the link. Your message is still here. Try again.',
    invalid: 'Enter a message within the size limit.',
    rate: 'Too many links were created recently. Try again later.',
    service: 'The service is temporarily unavailable. Try again later.',
    network: 'Couldn’t connect. Check your connection and try again.',
  },
  website: {
    create: 'Create a link on the website',
    pickup: 'Enter a pickup code on the website',
    hint: 'Open a full link directly in your browser. If you only received a pickup code, enter it on the website.',
  },
};

export type Texts = typeof texts;
export default texts;
