/**
 * Holds the English wording of the optical transfer tool and at the same time sets the shape that
 * the translations are checked against. Groups follow the screens: choice and playing belong to
 * sending, scanning, guidance and rates to receiving. Some keys are picked at run time: sendStatus
 * by the state of the foreground, playing.pause and playing.resume by the button's action, so they
 * must keep the spelling of those values. In paused and stopped, status goes to the status line
 * and all the rest to the overlay; another key added there would be handed to the overlay too.
 */
const texts = {
  head: {
    title: 'Optical File Transfer – Send Files with QR Codes',
    description:
      'Move a file between two devices without a network: one screen plays QR codes, and the other device’s camera reads them.',
    keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
  },
  roles: {
    send: {
      title: 'Send a file',
      line: 'Display the file as a stream of QR codes.',
    },
    receive: {
      title: 'Receive a file',
      line: 'Open the camera and keep scanning the sending device.',
    },
  },
  offlineNotice: 'Files move only through on-screen QR codes and the camera, without a network or server.',
  surface: 'The app',
  choice: {
    heading: 'Choose a file to send',
    introduction:
      'Best for small files. Open Receive on the other device and point its camera at the QR codes on this screen.',
    choose: 'Choose file',
    preparing: 'Preparing QR frames…',
    preparingStatus: 'Preparing QR frames…',
    limit: 'Supports one file up to {limit}',
    sample: 'Send a sample file',
    back: 'Back to send or receive',
  },
  playing: {
    heading: 'Keep the receiving device scanning',
    changeFile: 'Change file',
    code: 'Rapidly changing file transfer QR code',
    loop: 'Playback loop {loop}',
    frames: '{frame} / {length} frames',
    firstFrame: 'Preparing first frame',
    progress: 'Current playback loop progress',
    pause: 'Pause',
    resume: 'Resume',
    end: 'End transfer',
    notice:
      'Transfer uses only the screen and camera and never connects to a network. Stop QR playback manually after reception finishes.',
  },
  sendStatus: {
    active: 'Offline QR transfer · {fps} FPS',
    'background-paused':
      '{surface} moved to the background, so QR transfer paused. It resumes automatically in the foreground.',
    resumed: '{surface} is back in the foreground. QR transfer resumed automatically.',
  },
  paused: {
    title: 'Transfer paused',
    detail: 'Select Resume below to continue QR transfer',
    status: 'Transfer is paused and no frames are being sent. Select Resume to continue.',
  },
  stopped: {
    title: 'Transfer stopped unexpectedly',
    detail: 'Review the error below, then choose the file again',
    status: 'Transfer stopped unexpectedly. Follow the error guidance below.',
  },
  scanning: {
    heading: 'Keep the camera pointed at the sending screen',
    introduction: 'Keep both devices in the foreground and unlocked. Duplicate frames do not affect progress.',
    waiting: 'Waiting for file info',
    startAnywhere: 'Start anywhere in the loop',
    receiving: 'Receiving',
    blocks: '{received} / {total} data blocks · {percent}%',
    progress: 'File reception progress',
    notSeen: 'Not detected — fit all four corners inside, wait for focus, and avoid glare',
    remainingUnknown: 'The exact remaining block count appears after the file is recognized',
    remaining: '{count} data blocks remaining · keep the full QR inside the frame',
    verifying: 'All data blocks decoded · verifying integrity',
    camera: 'File QR scanning camera view',
    cancel: 'Cancel receiving',
  },
  guidance: {
    searching: 'Fit all four QR corners inside the frame',
    'too-far': 'QR is too small — move closer and fill most of the frame',
    'too-close': 'QR extends beyond the frame — move back',
    focus: 'Out of focus or glare — hold steady',
    aligned: 'QR is fully inside the frame — hold still',
  },
  rates: {
    label: 'Reception speed',
    valid: 'Valid {value} fps',
    speed: 'Speed {value} KB/s',
    camera: 'Camera {value} FPS',
  },
  scanDetail: {
    active: 'Offline optical reception · no server connection',
    'background-paused':
      '{surface} moved to the background, so scanning paused. It resumes automatically in the foreground.',
    resumed: '{surface} is back in the foreground. Scanning resumed automatically.',
  },
  complete: {
    heading: 'File verification complete',
    save: 'Save file',
    share: 'Share file',
    another: 'Receive another file',
  },
  errors: {
    size: 'Choose a non-empty file no larger than {limit}.',
    unreadable: 'The file could not be read. Try another file.',
    frames: 'QR frames could not be generated. Choose the file again.',
    camera: 'The camera could not open. Allow this app to use the camera in system settings.',
    decoder: 'The high-speed QR decoder failed to load. Reopen the receiver.',
    integrity: 'The file has not passed verification yet. Keep scanning so the correct frame can repair it.',
  },
};

/**
 * Derived from the object, so a key added above makes every file that is checked against it fail
 * to compile until it has the key as well. The object has no "as const", and that matters: its
 * values count as plain strings and keywords as a string array of any length. With literal types,
 * no translation could satisfy it. What the type can't express is the placeholders, so a change to
 * a name in braces has to be carried by hand into each language and into the code that fills it.
 */
export type Texts = typeof texts;
/**
 * The translations need only the type above; this value is for code that shows the English words.
 */
export default texts;
