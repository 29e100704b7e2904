/** The texts of the pages around the tools. */
const texts = {
  home: {
    /** Two lines. */
    title: ['Tools for every day.', 'Ready right away.'],
    intro: 'Count words, compress images, arrange PDFs, and format code.',
    offline: 'Core features work offline',
    local: 'Files processed locally',
    /** Stands after the number of tools. */
    tools: 'tools',
    messageTitle: 'Send a one-time message',
    messageText: 'A link that opens once, or an offline QR code for one device.',
    transferTitle: 'Optical file transfer',
    transferText: 'Point one device’s camera at the other’s screen to move a file.',
  },
  favorites: {
    title: 'Favorites',
    intro: 'Your favorites are saved on this device. Tap a tool’s star to add or remove it.',
  },
  settings: {
    title: 'Settings',
    intro: 'Core features work offline.',
    language: 'Language',
    network: 'Network',
    networkText: 'Creating a one-time link requires an internet connection',
    data: 'Data',
    dataText: 'Files are processed and one-time messages are encrypted on this device',
    keys: 'Vok keys',
    keysText: 'This device protects each QR inbox key and deletes it once the message is opened',
    help: 'Help and information',
    website: 'Website and online tools',
    websiteText: 'Opens in your browser and requires an internet connection',
    privacy: 'Privacy',
    privacyText: 'On-device processing, Vok QR, and one-time links',
    about: 'About Quorvane',
    aboutText: 'Our principles and how updates work',
    version: 'Version {version} · Multilingual offline edition',
  },
  notFound: {
    title: 'Page not found',
    text: 'The page you are looking for doesn’t exist.',
    home: 'Back to home',
  },
  messages: {
    title: 'One-time messages',
    intro: 'Send an offline QR message to a specific device, or create a link that the recipient can open on the web.',
    /** For search engines and link previews. */
    description: 'Send an offline QR message to one device, or create a one-time link that opens on the web.',
  },
};

export type Texts = typeof texts;
export default texts;
