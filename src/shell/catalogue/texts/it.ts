/*
 * Holds the Italian wording for the catalogue's categories and tools as static data, with one
 * default export and no functions. A consumer goes from a section, categories or tools, to a key,
 * and from there to the text; the two sections do not refer to each other, so a tool's entry does
 * not tell which category it belongs to. The strings are complete sentences or labels without
 * placeholders and can be shown as they are. Because the imported type disappears on compilation,
 * the module has no runtime dependency, and importers share the single object it creates, so a
 * change made to it by one would be visible to the others.
 */
import type {Texts} from './en.ts';

/**
 * Keywords are present only on some tools: 'pdf-merge' has three, 'json-formatter' has none, so
 * code reading them has to cope with a missing list. They add terms the name lacks, for example
 * 'combinare PDF' beside the name 'Unisci PDF', and some stay in English or Chinese, such as
 * 'watermark' and '繁简转换'; translating those would drop the term itself. Descriptions address the
 * reader with the informal imperative (Formatta, Genera, Converti), a form new entries should
 * follow. Facts such as the five-minute limit in 'burn-after-reading' are written into the prose,
 * so they do not follow a change in the tool's behaviour.
 */
export default {
  categories: {
    writing: 'Scrittura',
    code: 'Strumenti di sviluppo',
    translate: 'Traduzione',
    utility: 'Utilità',
  },
  tools: {
    'json-formatter': {
      name: 'Formattatore JSON',
      description: 'Formatta, minimizza e convalida dati JSON o convertili in CSV o YAML.',
    },
    'password-gen': {
      name: 'Generatore di password',
      description: 'Genera password casuali e sicure scegliendo lunghezza e tipi di caratteri.',
    },
    '2fa-authenticator': {
      name: 'Autenticatore a due fattori',
      description: 'Genera codici TOTP sul dispositivo da una chiave Base32 o da un URI otpauth.',
      keywords: ['2fa', 'TOTP', 'app di autenticazione', 'password monouso', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Invia un messaggio QR offline a un solo dispositivo. Si apre una volta sola.',
      keywords: ['vok', 'messaggio offline', 'QR monouso', 'QR di ricezione'],
    },
    'burn-after-reading': {
      name: 'Messaggio monouso',
      description: 'Condividi un testo con un link crittografato, da aprire una sola volta entro cinque minuti.',
      keywords: [
        'segreto monouso',
        'messaggio usa e getta',
        'condivisione temporanea di testo',
        'nota che si autodistrugge',
        'distruggi dopo la lettura',
        'codice breve',
      ],
    },
    'uuid-gen': {
      name: 'Generatore di UUID',
      description: 'Genera più UUID v4 alla volta, in formato standard, senza trattini o in maiuscolo.',
    },
    base64: {
      name: 'Codificatore Base64',
      description: 'Codifica e decodifica testo in Base64, caratteri Unicode compresi.',
    },
    'color-convert': {
      name: 'Convertitore di colori',
      description: 'Converti i colori tra HEX, RGB e HSL con anteprima in tempo reale.',
    },
    'word-counter': {
      name: 'Contatore di parole',
      description: 'Conta parole, caratteri, frasi e paragrafi e stima il tempo di lettura.',
    },
    timestamp: {
      name: 'Convertitore di timestamp',
      description: 'Converti i timestamp Unix in date e viceversa, in secondi o millisecondi.',
    },
    'url-encode': {
      name: 'Codificatore di URL',
      description: 'Codifica e decodifica i caratteri speciali di un URL.',
    },
    'html-escape': {
      name: 'Escape HTML',
      description: 'Converti i caratteri speciali in entità HTML e viceversa.',
    },
    'text-diff': {
      name: 'Confronto testi',
      description: 'Confronta due testi ed evidenzia le parti aggiunte e quelle eliminate.',
    },
    'case-convert': {
      name: 'Conversione maiuscole/minuscole',
      description: 'Converti il testo in camelCase, snake_case, kebab-case, PascalCase e altri stili.',
    },
    'cron-gen': {
      name: 'Generatore di espressioni cron',
      description: 'Crea espressioni cron con modelli pronti e spiegazioni chiare.',
    },
    'qr-code': {
      name: 'Generatore di codici QR',
      description: 'Crea un codice QR da un testo o da un URL e salvalo in PNG.',
    },
    'qr-reader': {
      name: 'Lettore di codici QR',
      description: 'Scegli l’immagine di un codice QR e leggine il testo o il link sul dispositivo.',
      keywords: ['lettore QR code', 'decodificatore QR', 'scansionare codice QR', 'decodificare immagine QR'],
    },
    'optical-transfer': {
      name: 'Trasferimento ottico di file',
      description: 'Trasferisci file offline tra due dispositivi con una sequenza di codici QR.',
      keywords: [
        'trasferimento file offline',
        'QR animato',
        'trasferimento tra telefoni',
        'trasferimento file via web',
        'trasferimento senza rete',
      ],
    },
    'pdf-merge': {
      name: 'Unisci PDF',
      description: 'Riordina più PDF e uniscili in un solo file, direttamente sul dispositivo.',
      keywords: ['unire PDF', 'combinare PDF', 'unione di PDF'],
    },
    'pdf-split': {
      name: 'Dividi PDF',
      description: 'Separa tutte le pagine o estrai intervalli di pagine e salva tutto in uno ZIP.',
      keywords: ['dividere PDF', 'separare PDF', 'estrarre pagine PDF'],
    },
    'image-privacy': {
      name: 'Oscuramento e collage di foto',
      description:
        'Copri i dati privati, aggiungi una filigrana di testo o unisci più screenshot in un’unica immagine.',
      keywords: ['oscurare', 'privacy', 'mascherare', 'watermark', 'stitch', 'collage', 'schermata'],
    },
    'id-card-a4': {
      name: 'Documento d’identità su A4',
      description:
        'Allinea fronte e retro di un documento, indica lo scopo in filigrana e stampa a grandezza reale su una pagina A4.',
      keywords: ["carta d'identità", "documento d'identità", 'A4', 'fronte e retro', 'fotocopia', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: 'Da immagine a PDF',
      description: 'Converti immagini JPG, PNG o WebP in un unico PDF, nell’ordine che preferisci.',
      keywords: ['convertire immagine in PDF', 'da JPG a PDF', 'da PNG a PDF'],
    },
    'image-compress': {
      name: 'Compressione immagini',
      description: 'Porta una foto alla dimensione di file che ti serve o scegli tu la qualità.',
      keywords: ['comprimere foto', 'dimensione desiderata', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: 'Ridimensiona immagine',
      description: 'Modifica larghezza e altezza di un’immagine scegliendo proporzioni e formato.',
      keywords: ['ridimensionare immagine', 'cambiare dimensioni immagine', 'ridimensionamento immagini'],
    },
    'image-crop': {
      name: 'Ritaglia immagine',
      description: 'Trascina per ritagliare un’immagine nelle proporzioni e nei formati più comuni.',
      keywords: ['ritagliare immagine', 'ritaglio immagini online', 'ritagliare foto'],
    },
    'markdown-preview': {
      name: 'Anteprima Markdown',
      description: 'Scrivi in Markdown e guarda l’anteprima HTML in tempo reale.',
    },
    'hash-gen': {
      name: 'Generatore di hash',
      description: 'Calcola gli hash SHA-1, SHA-256, SHA-384 e SHA-512 di un testo.',
    },
    'base-convert': {
      name: 'Convertitore di basi numeriche',
      description: 'Converti i numeri tra binario, ottale, decimale ed esadecimale.',
    },
    'unit-converter': {
      name: 'Convertitore di unità',
      description:
        'Converti unità di uso comune e tecnico e calcola potenza, raffreddamento e capacità dei data center.',
      keywords: [
        'conversione di unità',
        'convertitore di misure',
        'calcolatore kVA',
        'tonnellata di refrigerazione',
        'calcolatore PUE',
      ],
    },
    'cn-convert': {
      name: 'Cinese semplificato e tradizionale',
      description: 'Converti i caratteri cinesi più comuni tra forma semplificata e tradizionale.',
      keywords: ['convertitore cinese', 'cinese semplificato', 'cinese tradizionale', '繁简转换'],
    },
    'rmb-convert': {
      name: 'Importi in yuan in caratteri cinesi',
      description: 'Scrivi un importo in yuan con i numerali cinesi formali per ricevute e fatture.',
      keywords: ['RMB in maiuscolo', 'yuan in lettere', 'CNY', 'numerali finanziari', '人民币大写'],
    },
    pinyin: {
      name: 'Dal cinese al pinyin',
      description: 'Trascrivi i caratteri cinesi in pinyin, con i toni come accenti, come numeri o senza toni.',
      keywords: ['convertitore pinyin', 'Hanzi', 'mandarino', 'romanizzazione', '汉字转拼音'],
    },
    relatives: {
      name: 'Termini di parentela in cinese',
      description: 'Componi un legame di parentela e scopri come si chiama quel parente in cinese.',
      keywords: ['calcolatore di parentela', 'parenti cinesi', 'appellativi familiari', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'Decodificatore JWT',
      description: 'Decodifica un token JWT per vederne header, payload e stato di scadenza.',
    },
    'sql-format': {
      name: 'Formattatore SQL',
      description: 'Formatta le query SQL scegliendo il dialetto e l’indentazione.',
    },
    'image-format': {
      name: 'Convertitore di formati immagine',
      description: 'Converti in un attimo le immagini tra i formati PNG, JPEG e WebP.',
    },
    'regex-test': {
      name: 'Verifica di espressioni regolari',
      description: 'Prova le tue regex e guarda le corrispondenze evidenziate in tempo reale.',
    },
    'json-to-ts': {
      name: 'Da JSON a TypeScript',
      description: 'Converti automaticamente oggetti JSON in interfacce TypeScript.',
    },
    'text-clean': {
      name: 'Pulizia del testo',
      description: 'Rimuovi i duplicati, ordina le righe ed elimina gli spazi superflui da un testo.',
    },
    'unicode-convert': {
      name: 'Convertitore Unicode',
      description: 'Converti il testo nel formato Unicode \\uXXXX e viceversa.',
    },
    'utf8-encode': {
      name: 'Codificatore UTF-8',
      description: 'Converti il testo in byte UTF-8 esadecimali e viceversa.',
    },
    'hex-encode': {
      name: 'Codificatore esadecimale',
      description: 'Converti il testo in valori esadecimali e viceversa.',
    },
    'escape-encode': {
      name: 'Codificatore di sequenze di escape',
      description: 'Codifica e decodifica i caratteri speciali come fanno escape() e unescape() in JavaScript.',
    },
    'js-formatter': {
      name: 'Formattatore JS/HTML',
      description: 'Formatta o minimizza in un attimo il codice JavaScript e HTML.',
    },
    'css-formatter': {
      name: 'Formattatore CSS',
      description: 'Formatta il codice CSS con un’indentazione ordinata o minimizzalo.',
    },
    'json-escape': {
      name: 'Escape e minimizzazione JSON',
      description: 'Applica o rimuovi l’escape nelle stringhe JSON e minimizzale.',
    },
    'morse-code': {
      name: 'Codice Morse',
      description: 'Converti il testo in codice Morse e viceversa, poi ascolta il risultato.',
    },
    'xml-json': {
      name: 'Convertitore XML-JSON',
      description: 'Converti da XML a JSON e viceversa, attributi compresi.',
    },
  },
} satisfies Texts;
