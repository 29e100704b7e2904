/**
 * A text that is written piece by piece and may not outgrow a phone's memory. A small input can ask for a huge output:
 * half a million characters of JSON, deep enough, take a gigabyte of indentation.
 */

const MAX_LENGTH = 20_000_000;

export class BoundedText {
  private text = '';

  /** Throws TEXT_TOO_LONG. */
  add(piece: string) {
    if (this.text.length + piece.length > MAX_LENGTH) throw new RangeError('TEXT_TOO_LONG');
    this.text += piece;
  }

  toString() {
    return this.text;
  }
}
