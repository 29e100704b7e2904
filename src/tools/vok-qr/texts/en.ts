/**
 * Holds the English wording for a tool that passes short encrypted messages by QR code, and fixes
 * the shape the translations must match. The strings follow the two sides of an exchange: a
 * recipient creates an inbox QR, a sender encrypts a reply to it, and the recipient opens that
 * reply once. Around that path sit texts for key storage, starting over, scanning, interruptions
 * while a message is shown, and failures. There is no logic here; braces such as {n}, {max} and
 * {label} are plain characters that the code using the text has to replace. The object's inferred
 * type is exported next to its value.
 */
const texts = {
  head: {
    title: 'Vok QR',
    description: 'Send an offline QR message to one device and open it once',
    keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
  },
  name: 'Vok QR',
  restoring: 'Restoring your current flow…',
  choose: {
    heading: 'How would you like to send it?',
    headingQrOnly: 'Send or receive a Vok QR message',
    link: {
      title: 'Send a link',
      hint: 'Internet required. The recipient can read it once in a browser, without the app.',
    },
    send: {
      title: 'Send to a specific device',
      hint: 'Offline. Scan the recipient’s Vok inbox QR to encrypt your reply.',
    },
    receive: {
      title: 'Receive on this device',
      hint: 'Create a Vok inbox QR, then return here to open the reply.',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'Initializing secure storage…',
    failed: 'Secure storage failed to initialize, so receiving is temporarily disabled. Restart the app to try again.',
  },
  journey: {
    receive: 'Receive a secret',
    send: 'Send a secret',
    step: '{label} · Step {n} of 3',
    createLink: 'Create a one-time link',
  },
  reset: {
    button: 'Start over',
    warning: 'Starting over destroys the current key. Any inbox QR you already sent will stop working.',
    discard: 'Discard it and start over',
    keep: 'Keep this flow',
    failed: 'The current one-time key could not be discarded safely. Try again.',
  },
  steps: {
    create: 'Create an inbox QR',
    share: 'Give the inbox QR to the sender',
    open: 'Open the returned secret',
    inbox: 'Import their inbox QR',
    message: 'Write the secret',
    result: 'Return the secret QR',
  },
  create: {
    heading: 'Create an inbox on this device',
    hint: 'The inbox QR lasts 24 hours. Its one-time private key never leaves this device and is destroyed after opening.',
    button: 'Create inbox QR',
    busy: 'Creating…',
  },
  share: {
    nextTitle: 'When their secret QR comes back',
    nextHint: 'Continue here to open it without creating another inbox',
    nextButton: 'Import secret QR',
    image: 'One-time inbox QR code',
    hint: 'Send this inbox code to the other person. Their secret uses the same expiration time; it does not get a fresh 24 hours. Return here when they send the secret QR back.',
  },
  open: {
    heading: 'Import the returned secret QR',
    hint: 'After verification, the key is destroyed immediately and the message is shown for 30 seconds.',
    importLabel: 'Choose an image, or scan with the live QR camera',
    imported: 'Secret QR imported',
    importedHint: 'It is not open yet. The key is only destroyed when you tap the button below.',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: 'Read once and burn the key',
    busy: 'Opening…',
    importOther: 'Import a different secret QR',
  },
  opened: {
    heading: 'Secret opened. The message is available for 30 seconds.',
    timer: 'Hidden in {n}s',
  },
  finished: {
    heading: 'This secret is finished',
    hint: 'The message is hidden and its one-time key has been burned, so it cannot be opened again. Create a new inbox QR to receive another secret.',
    button: 'Start a new receiving flow',
  },
  notices: {
    notInForeground: 'The app is not in the foreground. The message has not been opened.',
    captureActive: 'Screen capture, mirroring, or AirPlay is active. Stop it before opening; the key is still intact.',
    changedWhileOpening:
      'The app state changed while opening. The one-time key is burned and the message will not be shown.',
    background: 'The app left the foreground. The message is permanently hidden.',
    captureStarted: 'Screen capture, mirroring, or AirPlay was detected. The message is permanently hidden.',
    screenshot:
      'iOS reported a screenshot. The message is now hidden, but the notification arrives after the screenshot.',
    timeIsUp: 'The display window ended. The message is permanently hidden.',
  },
  inbox: {
    heading: "Import the recipient's inbox QR",
    hint: "An inbox code you created yourself is never reused here. You must import the recipient's code.",
    importLabel: 'Choose the image they sent, or scan their screen directly',
  },
  message: {
    imported: 'Recipient inbox QR imported',
    importedHint: 'This only loads their encryption address. They have not read anything.',
    label: 'Secret message',
    placeholder: 'Write something they should only read once…',
    counter: '{n} / {max} bytes',
    tooLong: ' · Shorten your message to continue',
    button: 'Create secret QR',
    busy: 'Encrypting…',
    importOther: 'Import a different inbox QR',
  },
  result: {
    image: 'Encrypted Vok QR message',
    hint: 'Send this secret QR back to the original recipient. Only the device that created the inbox QR can open it.',
  },
  shareQr: 'Share QR code',
  import: {
    photo: 'Choose from photos',
    reading: 'Reading…',
    photoHint: 'Select a saved QR code image',
    scan: 'Scan QR code',
    scanHint: 'Open the live QR scanner',
  },
  scanner: {
    name: 'QR scanner',
    preview: 'Camera preview',
    guidance: 'Fit the whole QR code inside the frame',
    close: 'Close scanner',
  },
  details: {
    summary: 'Cross-platform and security details',
    beforeLink:
      'The website, iOS app, and Android app work together: the recipient creates an inbox QR, the sender returns a secret QR, and the original recipient opens it. ',
    link: 'Open Vok QR on the website',
    afterLink: '. Loading the page needs a connection, but encryption and decryption stay on-device.',
    screenshots:
      'iOS hides content when the system reports a screenshot or capture. Android uses a secure window to block screenshots and insecure displays. The website cannot block system screenshots, and no platform can stop another device from photographing the screen.',
  },
  errors: {
    INVALID_INBOX: 'This is not a valid one-time inbox code',
    INBOX_EXPIRED: 'This one-time inbox has expired',
    INVALID_MESSAGE_LENGTH: 'Enter a message no larger than 900 bytes',
    WRONG_INBOX: 'This message was sent to a different inbox. Import the message for your current inbox.',
    INVALID_CAPSULE: 'This is not a valid Vok QR capsule',
    CAPSULE_EXPIRED: 'This capsule has expired',
    KEY_DESTROYED: 'The one-time key is gone, so this message cannot be opened again',
    DECRYPTION_FAILED: 'The capsule failed verification and may have been altered',
    NATIVE_FAILURE: 'The system security module is temporarily unavailable',
    INVALID_IMAGE: 'The QR image could not be saved. Create it again and retry.',
    QR_NOT_FOUND: 'No QR code was found in that image',
    IMAGE_TOO_LARGE: 'Choose a QR image under 25 MB and 40 million pixels',
    CAMERA_NOT_AVAILABLE: 'The camera could not open. Allow camera access, or choose a QR image instead.',
  },
  generalError: 'Something went wrong. Check the QR code and try again.',
};

/**
 * Derived from the object, so wording and type can't drift apart. Without `as const`, each string
 * widens: `name` is typed `string`, not the literal 'Vok QR', and `keywords` is `string[]` of no
 * fixed length. That widening is what lets translations supply other words; adding `as const`
 * would make them fail to compile. A key added, renamed or removed above must be changed in each
 * file that checks itself against this type. The type sees keys and string types only, so a
 * translation that loses `{n}` or misspells it still compiles.
 */
export type Texts = typeof texts;
/**
 * Several values depend on exact spelling. `details.beforeLink` ends with a space and
 * `details.afterLink` starts with a full stop, so the link text fits between them as one sentence.
 * `message.tooLong` starts with a space and a dot so it can follow the counter: 950 of 900 would
 * read "950 / 900 bytes · Shorten your message to continue". Limits such as 24 hours, 30 seconds,
 * 900 bytes and 25 MB are typed into the sentences, so changing the real limit elsewhere won't
 * update them. The keys in `errors` are codes, and `generalError` sits outside that map, so a
 * lookup by code won't reach it.
 */
export default texts;
