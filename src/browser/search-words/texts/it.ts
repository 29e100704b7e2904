/*
 * Supplies the Italian words people might use when looking for one of the tools, split into
 * general vocabulary and vocabulary per tool. The general string carries articles, prepositions
 * and common verbs; the per-tool strings carry tasks, objects and symptoms, for example "pesante"
 * for an image to compress. Words are divided by spaces alone, so a phrase such as "hong kong" or
 * "una volta" looks the same as two separate words. The object is built once when the module loads
 * and every importer receives that same object, so changing it at run time would change it for
 * them all.
 */
import type {Texts} from './en.ts';

/**
 * The closing satisfies check compares this literal with Texts at compile time but leaves the
 * export with its own inferred type, so the exact tool ids stay known to importers; an "as" cast
 * would check less strictly. The ids are the same as in the French and Portuguese lists, so
 * renaming one here alone would part the Italian words from their counterparts. Elided forms keep
 * their apostrophe, as in "dall’" and "nell’", while "l" is also listed bare. Spelling variants
 * are separate entries: password-gen has "wifi", and qr-code has both "wifi" and "wi-fi". "%20"
 * under url-encode is ordinary text that JavaScript does not decode.
 */
export default {
  fillers:
    'come posso fare un uno una il lo la i gli le l’ l mio mia miei di del della dei delle al alla a in con senza per da e o che è questo voglio creare mettere gratis online app strumento nuovo nuova due più si su facile veloce rapidamente semplice tutto tutti tutta tutte sito programma generatore editor aiuto devo bisogna quale quali dove quando perché chi non molto troppo bene migliore meno anche stesso altra altro cosa cose internet email instagram whatsapp tra fra verso suo sua noi tu dopo prima solo dal dallo dalla nel nella sul sulla questa questi quello quella essere sono ha ho hanno avere usare scaricare aprire vedere dare cercare trovare telefono telefonino cellulare qui adesso ora oggi qualcuno gente amico amici lavoro scuola ufficio poco molta buona buono nuove migliori vorrei serve può sola volta alcuni alcune po’ c’è dall’ nell’ sull’ dell’ un’ all’ già porta',
  tools: {
    'json-formatter':
      'vedere visualizzare leggere ordinare leggibile validare controllare indentare file codice aprire editor errore correggere riparare albero struttura api excel tabella pulire bello formattare',
    'password-gen':
      'parola d’ordine forte account pin creare codice sicura difficile indovinare casuale caso idea wifi generare unica numeri lettere complicata cambiare parole',
    '2fa-authenticator':
      'doppio passaggi verifica sicurezza accesso login cifre 2fa fattore fattori autenticazione sms google account codice 6 secondo due verificare passaggio',
    'vok-qr':
      'segreto privato cifrato criptato crittografato inviare mandare testo autodistruggente scompare messaggio segreta lettera amore nascondere codice riservato leggere una volta',
    'burn-after-reading':
      'inviare mandare password sicura privato riservato cifrato criptato scompare messaggio nota segreta segreto autodistrugge cancella temporaneo scade carta banca dati condividere leggere una volta elimina distrugge link credenziali',
    'uuid-gen': 'guid identificatore univoco casuale numero serie caso database chiave',
    base64:
      'decifrare convertire immagine decodificare codificare testo stringa foto file tradurre criptare decriptare',
    'color-convert':
      'codice tavolozza css contagocce colori esadecimale trovare nome quale tonalità html web selettore',
    'word-counter':
      'quante numero lettere contare battute lunghezza testo tema righe parole caratteri spazi contatore relazione tesi lettera cv tweet discorso minuti pagine dimensione lungo',
    timestamp: 'data epoch tempo fuso orario ora secondi 1970 giorno adesso unix convertire',
    'url-encode':
      'link indirizzo web percentuale spazio accenti decodificare rotto caratteri collegamento aggiustare %20',
    'html-escape': 'accenti tag decodificare caratteri speciali entità simboli virgolette &amp; codificare',
    'text-diff':
      'tra documenti file versioni modifiche confrontare confronto differenza differenze contratti elenchi plagio codice errori excel word uguali trovare cambiato testi due',
    'case-convert':
      'lettere titolo trasformare maiuscolo minuscolo maiuscole minuscole prima iniziale tutto mettere convertire frase nomi blocco',
    'cron-gen':
      'crontab attività pianificata programmare automatico orario linux pianificate ripetere ogni settimana mese ora minuto script server promemoria giorno',
    'qr-code':
      'fare wifi link sito a barre biglietto visita condividere password wi-fi pagina menù menu ristorante volantino contatto numero telefono evento codice stampare generare adesivo instagram',
    'qr-reader':
      'scanner leggere decifrare a barre screenshot fotocamera scansionare codice lettore galleria foto immagine aprire contenuto telefono dice salvato',
    'optical-transfer':
      'inviare mandare passare condividere foto video documenti cellulare computer pc tablet internet wifi cavo copiare trasferire spostare file telefono altro senza connessione bluetooth usb aereo android iphone musica ricevere grande dati portatile immagini tra airdrop recuperare prendere scaricare',
    'pdf-merge':
      'mettere insieme fondere attaccare accorpare documenti pagine aggiungere uno unire unione combinare scansioni contratto allegare ordine riordinare mescolare in solo file diversi',
    'pdf-split':
      'tagliare eliminare cancellare togliere rimuovere documento una sola separare dividere estrarre pagina pagine prima ultima tenere parti pezzi metà accorciare',
    'image-privacy':
      'sfocare sfocato volto viso faccia nascondere coprire pixelare censurare targa unire affiancare logo conversazione oscurare anonimizzare nome indirizzo numero gps posizione localizzazione metadati exif luogo togliere rimuovere dati copyright firma prima dopo mosaico due bambino bambini sfondo testo scrivere sopra emoji freccia data screenshot lungo cancellare immagini collage',
    'id-card-a4':
      'patente passaporto tessera sanitaria codice fiscale scansionare identità fotocopia copia carta fronte retro stampare permesso soggiorno studente credito assicurazione stesso foglio documento',
    'image-to-pdf':
      'foto scansionare documento trasformare jpeg screenshot salvare convertire fattura ricevuta scontrino compiti appunti contratto lettera album immagine fare carta documenti più unico jpg scannerizzare scannerizza scansione',
    'image-compress':
      'ridurre peso più piccola leggera rimpicciolire troppo grande pesante mail jpg qualità comprimere dimensione dimensioni foto immagine immagini inviare kb mb limite pesa massimo allegato sito modulo spazio memoria ottimizzare diminuire file abbassare alleggerire snellire',
    'image-resize':
      'foto ingrandire ridurre rimpicciolire pixel risoluzione più grande piccola ridimensionare cambiare dimensioni larghezza altezza px sfondo schermo miniatura allungare hd 4k fototessera profilo banner icona stampare metà scalare misure modificare grandezza',
    'image-crop':
      'profilo bordi fototessera ritagliare tagliare quadrata quadrato cerchio tonda parte pezzo viso ritratto verticale orizzontale togliere eliminare selezionare zona bordo foto',
    'markdown-preview':
      'file md aprire vedere leggere readme editor visualizzare testo documento github scrivere appunti convertire',
    'hash-gen':
      'somma controllo impronta checksum cifrare verificare md5 password file confrontare scaricato stesso criptare integrità sha1',
    'base-convert': 'bit binario decimale esadecimale sistema numerico zeri uno computer numero convertire',
    'unit-converter':
      'convertire conversione convertitore calcolare calcolatrice calcolo calcolatore quanto quanti misura dimensione simulatore prezzo costo costa valore uguale equivale tabella formula risultato matematica unità stimare quanta quante sono',
    'cn-convert':
      'taiwan hong kong tradurre cinese semplificato tradizionale caratteri lingua testo scrittura traduzione',
    'rmb-convert': 'soldi assegno cinese importo lettere yuan scrivere fattura numeri prezzo',
    pinyin: 'pronunciare leggere cinese pronuncia caratteri imparare nome dire suono tradurre',
    relatives:
      'zio zia cugino nonno famiglia cinese nonna cognato sorella fratello madre padre cugina nipote figlio figlia marito moglie come chiamare dire parenti',
    'jwt-decode': 'leggere decifrare login decodificare token scaduto verificare aprire web',
    'sql-format': 'database ordinare leggibile indentare codice query abbellire formattare mysql pulire allineare',
    'image-format':
      'foto jpg cambiare trasformare estensione file salvare heic heif iphone convertire immagine immagini png webp gif bmp tipo trasparente formato',
    'regex-test': 'cercare sostituire provare espressione regolare testare email telefono validare testo',
    'json-to-ts': 'tipi generare definizione schema ts typescript interfaccia codice api classe',
    'text-clean':
      'doppioni togliere vuote alfabetico elenco lista capo eliminare rimuovere duplicati doppie righe spazi ordinare nomi email parole copiare incollare pulire testo invertire a-z excel colonna ripetute',
    'unicode-convert': 'emoji carattere codice accenti decodificare simbolo speciale lettere emojis strano ascii',
    'utf8-encode': 'accenti caratteri strani binario decodificare codifica accento testo illeggibile aggiustare utf8',
    'hex-encode': 'ascii stringa decodificare testo esadecimale convertire lettere tradurre',
    'escape-encode': 'percentuale stringa codificare javascript caratteri decodificare',
    'js-formatter':
      'ordinare leggibile comprimere sito javascript html codice minimizzare minificare abbellire sorgente pagina pulire ridurre formattare una riga indentare',
    'css-formatter':
      'foglio di stile leggibile indentare comprimere abbellire minimizzare minificare ridurre pulire formattare sito ordinare',
    'json-escape': 'comprimere una riga virgolette compattare minimizzare minificare ridurre spazi togliere',
    'morse-code':
      'traduttore alfabeto segnale tradurre decifrare sos imparare luce suono punto punti linee linea segreto messaggio radio scrivere ciao',
    'xml-json': 'file trasformare convertire aprire leggere dati rss',
  },
} satisfies Texts;
