/** Walks through a text from left to right. */
export class Scanner {
  position = 0;

  constructor(private readonly text: string) {}

  get isDone() {
    return this.position >= this.text.length;
  }

  /** Moves past what a sticky pattern matches here, and gives that; the empty text if it doesn't match. */
  take(pattern: RegExp) {
    pattern.lastIndex = this.position;
    const found = pattern.exec(this.text)?.[0] ?? '';
    this.position += found.length;
    return found;
  }
}
