/*
 * German wording for the image forms: the picker, its refusals and the notes around the result.
 */
import type {Texts} from './en.ts';

/**
 * `satisfies` makes the type check fail on a lacking or misspelt key. `{format}` must stay as it
 * is, since `fillText` puts the format's label there.
 */
export default {
  prompt: 'Legen Sie ein Bild ab oder wählen Sie eine Datei aus Ihrem Gerät aus',
  hint: 'JPG, PNG oder WebP bis zu 25 MB',
  choose: 'Bild auswählen',
  format: 'Ausgabeformat',
  wrongType: 'Wählen Sie ein JPG-, PNG- oder WebP-Bild aus.',
  tooLarge: 'Das Bild muss 25 MB oder kleiner sein.',
  tooManyPixels: 'Jedes Bild darf höchstens 40 Millionen Pixel haben.',
  unreadable: 'Das Bild konnte nicht gelesen werden. Wählen Sie ein intaktes JPG-, PNG- oder WebP-Bild.',
  processedLocally: 'Das Bild wird in diesem Browser verarbeitet und wird nie hochgeladen',
  otherFormat: 'Ihr Gerät hat stattdessen {format} exportiert.',
} satisfies Texts;
