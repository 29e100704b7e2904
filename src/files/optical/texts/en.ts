const texts = {
  send: 'Send to computer',
  close: 'Back to result',
  instruction:
    'On your computer, open {address}. Choose “Open camera” and scan the code below until the computer confirms the file is verified.',
  preparing: 'Preparing QR code…',
  failed: 'Couldn’t generate the code. Check the file name or generate the file again.',
  limit: 'Optical transfer supports non-empty files up to 10 MB. Compress or reduce the file first.',
  qr: 'Animated file transfer QR code',
  pause: 'Pause playback',
  resume: 'Resume playback',
};

export type Texts = typeof texts;
export default texts;
