/**
 * The library's parser, mended. Where the length of a stream stands in an object of its own, it would look for the word
 * "endstream" instead: it then loses a last byte that looks like the end of a line, and cuts a text that has the word
 * in it. And it would refuse a file for an object without a value, which is null.
 */
import {PDFNull, PDFNumber, PDFParser, PDFRef} from '@cantoo/pdf-lib';
import {key} from './objects.ts';
import {StreamLengths} from './stream-lengths.ts';

const LENGTH = key('Length');
const STREAM_END = [...new TextEncoder().encode('endstream')];
const OBJECT_END = [...new TextEncoder().encode('endobj')];

class SourceParser extends PDFParser {
  private readonly lengths: StreamLengths;
  /** Of the dictionary that was read last: where a stream begins, that is its own. */
  private length: unknown;

  constructor(...settings: ConstructorParameters<typeof PDFParser>) {
    super(...settings);
    this.lengths = new StreamLengths(settings[0]);
  }

  override parseObject(ref?: PDFRef) {
    this.skipWhitespaceAndComments();
    return this.matchKeyword(OBJECT_END) ? PDFNull : super.parseObject(ref);
  }

  protected override parseDict(ref?: PDFRef) {
    const dict = super.parseDict(ref);
    this.length = dict.get(LENGTH);
    // Below zero it would lead the library back to a stream that it has read, again and again.
    if (this.length instanceof PDFNumber && this.length.asNumber() < 0) dict.delete(LENGTH);
    return dict;
  }

  /** The library comes here when the stream's dictionary doesn't say where it ends, or says it wrong. */
  protected override findEndOfStreamFallback(...position: Parameters<PDFParser['findEndOfStreamFallback']>) {
    const start = this.bytes.offset();
    if (this.length instanceof PDFRef) {
      for (const length of this.lengths.under(this.length)) {
        this.bytes.moveTo(start + length);
        this.skipWhitespace();
        if (this.matchKeyword(STREAM_END)) return start + length;
      }
      this.bytes.moveTo(start);
    }
    return super.findEndOfStreamFallback(...position);
  }
}

PDFParser.forBytesWithOptions = (...settings) => new SourceParser(...settings);
