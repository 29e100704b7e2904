/**
 * The words by which people look for a tool who have never heard of its name: what they want to do, what they hold in
 * their hands, the usual synonyms and file types. Only the build reads them, for the search's data.
 *
 * A query finds a tool that knows all its words, in any order. Names, descriptions and keywords from the catalogue count
 * already, and so do plurals and other endings.
 */
import type {ToolSlug} from '../../../shell/catalogue/catalogue.ts';

/**
 * The shape that the word tables share, kept beside the English one so that the other languages
 * import it from here. Each table is checked with satisfies rather than annotated, so a missing or
 * mistyped part stops the type check while the exported object keeps its own inferred type, whose
 * exact keys searchWordsOf uses in its cast. The check covers keys and value types only: an empty
 * string, a misspelt word or a word left in another language passes it, so the contents have to be
 * read by someone who knows the language.
 */
export type Texts = {
  /** Words that say nothing about the tool. Every tool knows them. */
  fillers: string;
  /**
   * One string of words separated by spaces, for each slug in ToolSlug. Keying the record by that
   * type ties the tables to the catalogue: when a slug is added there, each table fails the type
   * check until it has an entry, and a slug that is renamed or dropped makes the old key an error.
   * searchWordsOf relies on this, because it takes a plain string and casts it to a key, with no
   * check at run time; a slug without an entry would come out of its template as the word
   * "undefined".
   */
  tools: Record<ToolSlug, string>;
};

/**
 * Take "how do i blur a face": "how", "do", "i" and "a" are fillers, leaving "blur" and "face".
 * The entries for vok-qr and image-crop hold "face" but not "blur"; image-privacy holds both, so
 * it is the one entry in this table that covers the query. Taking "blur" out would lose that match
 * here, and adding it to the fillers would let "face" alone decide. The fillers are in double
 * quotes because "i'm" and "isn't" carry straight apostrophes, which would end a single-quoted
 * string. Slugs with a hyphen need quotes as keys; base64 or pinyin do not.
 */
export default {
  fillers:
    "how to do does can i a an the my me of for in into from with on and or is are it this that want need make create get use new online free app tool one some two without made making maker checker generator generate program software page editor machine helper than only just first last best quick fast easy simple every all any multiple many several own show start open website site internet after before by at so too very much no not i'm when where why which who will would should please help thing stuff put turn instagram whatsapp email mail gallery folder application school work office try works there here these those your him her we us our be been has have give let its also still way ways step exactly properly possible losing same another other different right now today hello say running creator difficult complicated proper someone somebody people person friend friends called being doing getting sure actually little bit already yes can’t dont don’t cant trying looking turning putting taking changing handy nice good great perfect off away since back wont isn't mine set change once check go goes leads",
  tools: {
    'json-formatter':
      'print prettify viewer reader editor file parse check tidy indent code open errors fix broken clean up nested tree object api response excel spreadsheet table edit readable pretty-print view',
    'password-gen':
      'pin passphrase safe secure login account key maker create string numbers letters ideas suggest strength hard to guess wi-fi difficult unique hack proof good passcode passphrases',
    '2fa-authenticator':
      'factor two-step verification mfa login sign in security digit app key google account backup sms',
    'vok-qr':
      'secret private encrypted note text chat self-destructing disappearing read hidden confidential love letter code spy face safely password',
    'burn-after-reading':
      'send password securely private confidential disappearing vanishing delete itself credit card bank details pin expiring destroyed safely login colleague hide share once text deletes destroys',
    'uuid-gen': 'guid unique random identifier key number string serial database',
    base64: 'decrypt b64 image data text file encrypt convert picture embed',
    'color-convert': 'picker code palette css find name hexadecimal colours shade html paint mix which what',
    'word-counter':
      'how many number letters length essay article text lines limit spaces twitter tweet blog school book cv statement long short total counting typed script speech minutes speaking pages homework abstract seo meta',
    timestamp: 'epoch clock timezone now what it number day year iso today since 1970 ago long',
    'url-encode':
      'web address percent encoding query parameter space uri escape broken links href weblink hyperlink fix repair %20',
    'html-escape':
      'special characters symbols encode decode tags ampersand nbsp quotes less than sign angle brackets safe &amp; &lt; &nbsp;',
    'text-diff':
      'difference between files documents versions checker find code spot what essays edited same plagiarism mistakes match merge lists excel word contracts identical equal whether',
    'case-convert':
      'uppercase lowercase letters all caps title sentence text change names capitalisation first variable shouting headline small big words lock fix normal lower upper',
    'cron-gen':
      'crontab schedule job task timer repeat hour linux minute weekly monthly automatic run script server recurring reminder',
    'qr-code':
      'maker link website barcode business card menu contact phone number email poster share flyer print wi-fi password event sticker creator wifi',
    'qr-reader':
      'scanner barcode picture photo screenshot open wifi what does say camera gallery check safe saved upload',
    'optical-transfer':
      'send share move copy photos pictures videos documents pc computer laptop mac tablet without internet wifi cable bluetooth beam usb airplane mode other android iphone music song download receive get sync nearby upload data big large heavy exchange swap drop hand over devices flash drive airdrop',
    'pdf-merge':
      'add put together documents pages append several attach bind many scans rearrange contract pack bundle stick staple glue joiner mix sheets',
    'pdf-split':
      'separate cut remove delete take out document single one first last few only some break apart reduce shorten chapter select keep odd even pull second third half smaller divider tear unmerge unwanted blank',
    'image-privacy':
      'blur hide face pixelate censor black out up number license plate name chat join combine merge put pictures together side by long stamp logo credit card anonymise anonymous mosaic draw scribble background hidden secret address phone signature copyright before after layout vertical horizontal grid frame caption write tiktok message conversation child kids remove eyes bar block erase sensitive personal information capture scroll smudge smear glue paste emoji sticker someone take letter streetview initials arrow highlight stack top bottom label edit editing markup gps location metadata exif geotag where taken data car registration bank account strip cover',
    'id-card-a4':
      'passport driving driver’s licence license insurance health bank scan document residence permit visa credit student national proof application landlord rental paper sheet work badge library social security',
    'image-to-pdf':
      'photos pictures turn make save combine jpeg screenshot receipts invoice homework notes whiteboard contract letter scanned album heic camera pages book documents application papers bill ticket',
    'image-compress':
      'make shrink reduce too big large lower less jpg email upload website optimizer resolution storage space memory attachment megabyte kilobyte decrease lighter lightweight whatsapp form heavy minimise pictures of logos smallest huge tiny',
    'image-resize':
      'photo picture dimensions pixels smaller bigger shrink reduce enlarge resolution make wide high tall px thumbnail wallpaper stretch 1080p hd 4k passport profile banner icon print social post resizing rescale half double logos tiny edit photoshop width height set scale',
    'image-crop':
      'cut trim picture profile avatar edges border circle part instagram section thumbnail story post headshot face passport portrait landscape 16:9 zoom select area piece remove cropping banner shape rectangle edit sides black bars round screenshot',
    'markdown-preview': 'md file viewer reader editor readme open notes github text formatting document convert see',
    'hash-gen':
      'checksum fingerprint digest verify string sum file download compare hashing secure password crc encrypted secret code same integrity md5 sha1',
    'base-convert': 'numeral system bits radix 0x 8 conversion calculator ascii computer zeros ones',
    'unit-converter':
      'convert converter conversion measure size how much many calculator calculate calculation math what units metric imperial us uk maths equation formula formulas result work out figure estimate estimator is are it in percent table chart value number sum equal equals equivalent',
    'cn-convert':
      'hanzi taiwan hong kong mainland text language writing complex translator learn read letters mandarin cantonese',
    'rmb-convert': 'money check cheque capital out bank price numbers characters writing words',
    pinyin: 'pronunciation pronounce read say latin letters learn language name translator speak sound audio',
    relatives:
      'uncle aunt cousin grandmother grandfather in-law what call name sister son daughter wife husband nephew niece grandparents tree',
    'jwt-decode': 'json web parse read inspect viewer login bearer check expired claims key authorization access',
    'sql-format': 'pretty print database statement code tidy mysql postgresql sqlite clean up align readable',
    'image-format':
      'change jpg file type turn save pictures pics photos transparent extension as different heic heif iphone bmp gif avif picture into',
    'regex-test': 'pattern find replace text search checker validate email phone number extract',
    'json-to-ts': 'generate definitions schema model ts code class api',
    'text-clean':
      'delete order alphabetically az list blank empty extra breaks dedupe cleaning newlines paragraphs tabs double twice repeated names emails words a-z sorting rows column excel strip random reverse copy pasted tidy unwanted formatting merge spaces gaps rid lines',
    'unicode-convert': 'escape symbol decode garbled emojis emoticon ascii letters strange characters codepoint u+ hex',
    'utf8-encode': 'binary garbled characters encoding ascii strange broken umlaut utf8',
    'hex-encode': 'string ascii bytes binary characters translate letters',
    'escape-encode': 'percent js string url decoder',
    'js-formatter':
      'beautifier print tidy minifier compress page up fix source readable reduce size obfuscated unminify one line prettier website programming coding cleaner tidier',
    'css-formatter':
      'stylesheet print prettify tidy minifier compress clean up fix source readable reduce size unminify website styling',
    'json-escape':
      'compress compact quotes backslash stringify unminify smaller remove spaces whitespace newline shrink one-line text',
    'morse-code':
      'translator decoder signal beep dots dashes alphabet learn sound light flash secret telegraph message ham radio say hello write',
    'xml-json': 'parse file change transform data open feed rss reader into',
  },
} satisfies Texts;
