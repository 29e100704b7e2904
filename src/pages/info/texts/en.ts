/** The information pages. A section's body is a paragraph, or a list where it is an array. */
export type InfoText = {
  /**
   * The privacy page copies this into its head export and also passes the whole text to InfoPage,
   * so it has to make sense on its own, away from the sections.
   */
  title: string;
  /** For search engines and link previews. */
  description: string;
  /**
   * Required, and a single string, unlike a section's body. An introduction that needs several
   * points has to move them into sections.
   */
  intro: string;
  /**
   * Array order is the only order the data carries: a section has no id, and its heading is its
   * only name. The form of body is told by type alone, so 'One sentence.' is a paragraph while
   * ['One sentence.'] is a list with one point. An empty array of sections or of points also
   * passes the type check. Through this type the arrays can be read but not pushed to or
   * reordered.
   */
  sections: readonly {heading: string; body: string | readonly string[]}[];
};

/**
 * The contract between the languages: one key for each information page, plus two short labels.
 * The es, fr, it and pt files import it, so adding a key here, say a fourth InfoText, makes type
 * checking fail in each of them until they have that key too. Lengths and meaning are not
 * compared: a translation with four privacy sections instead of five would still pass.
 */
export type Texts = {back: string; breadcrumbs: string; about: InfoText; privacy: InfoText; terms: InfoText};

/**
 * A missing or misspelt key is a type error here, while the export keeps the type inferred from
 * the literal. The five languages line up by position: three sections under about, five under
 * privacy and four under terms, with paragraph or list chosen alike, so a structural edit here
 * needs the same edit in the other four. Statements about the app, such as the limit of 5 minutes
 * or the deletion of the private key before display, are plain text tied to no constant, so a
 * change in behaviour has to be carried over by hand.
 */
export default {
  back: 'Back to settings',
  breadcrumbs: 'Breadcrumbs',
  about: {
    title: 'About Quorvane',
    description: 'Learn about Quorvane, its privacy principles, and how it is maintained.',
    intro: 'Quorvane is a toolbox that works on your device and needs no account.',
    sections: [
      {
        heading: 'What it offers',
        body: 'Tools for text, development, images, PDF files, calculations, and QR codes. Once the app is installed, its core features work without a network connection.',
      },
      {
        heading: 'Product principles',
        body: [
          'The offline tools keep your input and results on your device.',
          'When you create a one-time link, the message is encrypted on your device before it is sent to the service.',
          'No ads, no analytics, and no AI services.',
          'No account and no subscription.',
        ],
      },
      {
        heading: 'Maintenance',
        body: 'The app is updated to keep it secure, compatible, and accurate. You get updates through your app store or as an installation package.',
      },
    ],
  },
  privacy: {
    title: 'Privacy',
    description: 'Learn how Quorvane handles data on your device.',
    intro:
      'These notes apply to the Quorvane app. The section on one-time links applies only to versions that include this feature.',
    sections: [
      {
        heading: 'On-device processing',
        body: [
          'The offline tools process your input, files, and results on your device.',
          'The app has no accounts, no ads, and no usage analytics, and it sends no requests to AI services.',
        ],
      },
      {
        heading: 'One-time links',
        body: [
          'The app encrypts the message on your device, then sends our web service the encrypted message and a lookup identifier derived from the pickup code.',
          'The service keeps both for at most 5 minutes and deletes the entry as soon as the message is picked up. It uses IP addresses to limit how often links are created.',
          'The recipient’s browser decrypts the message on the recipient’s device. Anyone who has the link or the pickup code can open the message.',
        ],
      },
      {
        heading: 'Images shared with Quorvane',
        body: 'When you share images from your photo library or file manager, the tool reads the chosen images on your device and turns them into, for example, a compressed photo or a PDF. You then save the result or send it to another app through the system’s share menu.',
      },
      {
        heading: 'Vok QR',
        body: [
          'In a browser, the keys stay in the browser’s local key storage. On iOS, the one-time key is protected by the Secure Enclave, or by a device-only keychain entry on devices without a Secure Enclave. On Android, one-time keys are protected by the Android Keystore.',
          'Messages are encrypted and decrypted on the device. Once a message has been verified, the matching private key is deleted before the message is shown.',
          'The web, iOS, and Android versions use the same QR protocol and work with one another. QR images that you save or share are passed to the system feature you choose.',
        ],
      },
      {
        heading: 'Deleting data',
        body: 'Uninstalling the app removes its local data and its Android Keystore keys; clearing the website’s data removes the keys stored in the browser. On iOS, a fresh installation deletes any leftover Vok keychain entries when it first starts. iOS reports a screenshot only after it has been taken, while Android blocks system screenshots and insecure displays. No platform can stop another device from photographing the screen.',
      },
    ],
  },
  terms: {
    title: 'Terms of use',
    description: 'Usage limits and safety notes for Quorvane.',
    intro: 'Please read these notes before you use Quorvane. Last updated on July 16, 2026.',
    sections: [
      {
        heading: 'Check your results',
        body: 'Double-check important decisions, production code, security settings, official documents, and financial calculations yourself.',
      },
      {
        heading: 'Lawful use',
        body: [
          'Follow the law. You are responsible for what you enter and for the results.',
          'Don’t use the app to process or distribute content that you have no right to use.',
        ],
      },
      {
        heading: 'Sensitive data',
        body: 'Vok QR makes it harder to read a message more than once. It is not a managed system for sharing secrets, and it can’t prevent screenshots or photos of the screen.',
      },
      {
        heading: 'Local data',
        body: 'Local keys and unread messages can’t be recovered after the app is uninstalled, its data is cleared, or the device is lost.',
      },
    ],
  },
} satisfies Texts;
