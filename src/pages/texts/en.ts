/** The texts of the pages around the tools. */
const texts = {
  home: {
    /** Two lines. */
    title: ['Tools for every day.', 'Ready right away.'],
    intro: 'Count words, compress images, arrange PDFs and format code.',
    offline: 'Core tools offline',
    local: 'Files stay local',
    /** Stands after the number of tools. */
    tools: 'Tools',
    messageTitle: 'Send a one-time message',
    messageText: 'A link that opens once, or an offline QR code for one device.',
    transferTitle: 'Optical file transfer',
    transferText: 'Move files by holding two screens up to each other.',
  },
  favorites: {
    title: 'Favorites',
    intro: 'The tools you use often stay on this device. Tap a star to manage them.',
  },
  settings: {
    title: 'Settings',
    intro: 'Core features work offline, too.',
    language: 'Language',
    network: 'Network',
    networkText: 'Creating a one-time link needs an internet connection',
    data: 'Data',
    dataText: 'Files are processed and one-time messages encrypted on this device',
    keys: 'Vok keys',
    keysText: 'This device protects each QR inbox key and deletes it once the message is opened',
    help: 'Help and information',
    website: 'Website and online tools',
    websiteText: 'Opens in your browser and needs an internet connection',
    privacy: 'Privacy notes',
    privacyText: 'On-device processing, Vok QR and one-time links',
    about: 'About Quorvane',
    aboutText: 'Product principles and maintenance',
    version: 'Version {version} · Multilingual offline edition',
  },
  notFound: {
    title: 'Page not found',
    text: 'The page you are looking for doesn’t exist.',
    home: 'Back to home',
  },
  messages: {
    title: 'One-time messages',
    intro:
      'Send an offline QR message to one particular device, or create a link that the recipient can open on the web.',
    /** For search engines and link previews. */
    description: 'Send an offline QR message to one device, or create a one-time link to pick up on the web.',
  },
};

export type Texts = typeof texts;
export default texts;
