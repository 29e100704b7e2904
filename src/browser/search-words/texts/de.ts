/*
 * Holds the German words that let a query reach a tool, as one plain object with a shared filler
 * string and one string of words for each tool slug. Nothing runs here: searchWordsOf looks a slug
 * up in an object of this shape and joins that tool's string, a newline and the fillers. The slug
 * is the only link between a string and its tool, so the keys stay the same in each language and
 * only the words differ. The import brings in a type alone and is erased on compiling, so no
 * English words come along with it.
 */
import type {Texts} from './en.ts';

/**
 * A query is matched word by word against a tool's own string plus the fillers. Take "wie viele
 * zeilen": "wie" is a filler, while "viele" and "zeilen" both stand under word-counter, so that
 * tool knows the whole query. Tools may share words: "passwort" and "verschicken" stand under both
 * vok-qr and burn-after-reading, so "ein passwort verschicken" reaches either. Moving a word into
 * fillers gives it to each tool and ends its power to tell them apart, so a word such as "zeilen"
 * belongs under its tools. Word order within a string carries no meaning for matching.
 */
export default {
  fillers:
    'wie kann ich man ein eine einen einer der die das den dem des mein meine meinen zu zum zur in im als auf aus von vom mit für ohne und oder ist sind machen erstellen online kostenlos app neu neue neues jetzt bitte es sich was welche am an bei werden möchte will soll einfach schnell zwei mehrere macht gemacht hier dort alle alles nur erste ersten letzte beste besten leicht jeden andere anderen mehr weniger internet webseite website galerie whatsapp instagram mail e-mail programm software tool werkzeug seite generator ersteller editor rechner helfer hilfe brauche braucht muss sollte geht gehen kriege bekomme bekommen lassen nach vor bis um so sehr viel nicht kein keine wo wann warum wer diese dieser dieses ihr ihre sein seine unser fürs ins aufs beim gleichzeitig selbst selber heute gerade qualitätsverlust verwenden nutzen benutzen öffnen speichern sie er wir du dein deine ganz gut mal noch schon schwierig schwieriges richtige richtig jemand jemanden leute freund freunde hallo sagen hat habe sicher komplett ganze ganzen passend passende gute gutes guter optimal zähler umrechner konverter wandler manuell extra bisschen eigenen ab weg zurück seit davon gib mir führt wohin',
  tools: {
    'json-formatter':
      'einrücken anzeigen lesen ansehen validieren parser überprüfen datei code konvertieren öffnen schöner hübsch fehler reparieren aufräumen baum struktur api excel tabelle',
    'password-gen':
      'kennwort erstellen generieren starkes zufälliges pin login konto zugang ideen vorschlag zahlen buchstaben zeichenfolge zufallszeichen schwer erraten wlan schwieriges einzigartiges knacksicher geheimzahl geheimcode',
    '2fa-authenticator':
      'zwei-faktor-authentifizierung zweistufig bestätigungscode anmeldecode anmeldung login verifizierung 6-stellig einmalcode sicherheitsschlüssel google konto sms zweiter doppelte überprüfung',
    'vok-qr':
      'private verschlüsselte text verschicken selbstlöschend selbstzerstörend verschwindend löscht vertraulich verstecken geheimnis geheimschrift botschaft liebesbrief passwort sicher geheimcode',
    'burn-after-reading':
      'passwort kennwort verschicken senden private selbstlöschende verschwindende temporär zeitlich begrenzt kreditkarte bankdaten verbrennen läuft sicherer vertrauliches vernichten zugangsdaten kollege',
    'uuid-gen': 'guid zufällige eindeutige id kennung zufallsnummer zufallszahl seriennummer datenbank',
    base64: 'entschlüsseln umwandeln decoder encoder decodieren bild umwandler verschlüsselung string zeichenkette',
    'color-convert':
      'farbcode farbwert umwandeln farbwähler palette css hexfarbe farbton html mischen farbnummer bestimmen welche name',
    'word-counter':
      'wie viele zeichenzähler textlänge zeilen aufsatz hausarbeit wortanzahl wörteranzahl zeichenanzahl leerzeichen kurz twitter bewerbung bachelorarbeit rede minuten sprechen lesedauer mit ohne wörterzähler hat normseiten buchstabenzähler',
    timestamp: 'epoch uhrzeit umwandeln zeitzone timestamp zeitrechner tag jahr heute 1970 vergangen zahl datum',
    'url-encode':
      'webadresse internetadresse prozentkodierung umwandeln decodieren leerzeichen umlaute encoding links kaputt entschlüsseln hyperlink %20',
    'html-escape': 'entities umlaute codieren dekodieren tags spitze klammern anführungszeichen nbsp quellcode',
    'text-diff':
      'änderungen finden dokumente dateien gegenüberstellen prüfen geändert abweichungen vertrag nebeneinander plagiat fehler suchen abgleichen zwischen code listen excel word versionsvergleich',
    'case-convert':
      'großbuchstaben kleinbuchstaben großschreibung alles erster anfangsbuchstaben variablennamen überschrift titel feststelltaste caps lock',
    'cron-gen':
      'cronjob crontab aufgabe planen zeitgesteuert wiederholen linux wöchentlich monatlich jede minute skript server automatisieren erinnerung zeitplaner geplante geplant alle ausführen stündlich täglich',
    'qr-code':
      'machen wlan link webseite barcode strichcode kontakt telefonnummer speisekarte plakat flyer drucken teilen passwort erzeugen generieren visitenkarten eigenen wifi aufkleber',
    'qr-reader':
      'einlesen entschlüsseln öffnen barcode strichcode foto screenshot kamera wlan galerie gespeichert prüfen hochladen erkennen',
    'optical-transfer':
      'verschicken teilen bilder fotos videos dokumente smartphone tablet pc computer laptop internet wlan kabel kopieren dateitransfer bluetooth usb flugmodus anderes android iphone musik empfangen herunterladen überspielen verschieben synchronisieren große holen austauschen rüberschicken airdrop',
    'pdf-merge':
      'vereinen zusammenfassen kombinieren dokumente seiten hinzufügen anhängen scans sortieren reihenfolge umordnen vertrag bündeln bewerbung unterlagen zusammenheften zusammenkleben zusammenlegen mischen gemeinsam blätter',
    'pdf-split':
      'löschen entfernen herausnehmen zerlegen ausschneiden erste letzte kürzen kapitel auswählen behalten herausziehen auftrennen eine dokumente herauslösen auseinandernehmen zweite hälfte zerteilen nur speichern leere',
    'image-privacy':
      'bilder verpixeln gesicht unscharf verwischen verstecken weichzeichnen zensieren balken nummernschild kennzeichen verdecken verbergen nebeneinander verbinden logo ausblenden mosaik anonymisieren kontonummer kreditkarte adresse unterschrift telefonnummer hintergrund daten persönliche übermalen durchstreichen copyright vorher nachher untereinander raster rahmen datum beschriften schreiben chatverlauf unterhaltung kinder augen entfernen löschen sensible langer scrollen zwei aneinanderreihen brief aneinanderhängen name aufkleber emoji sticker pfeil markieren hervorheben überkleben streifen übereinander bildbearbeitung bearbeiten gps standort ort metadaten exif standortdaten aufnahmeort',
    'id-card-a4':
      'reisepass kopieren krankenkassenkarte gesundheitskarte versichertenkarte bankkarte scannen beidseitig ausdrucken aufenthaltstitel visum kreditkarte studentenausweis schülerausweis schwerbehindertenausweis vermieter bewerbung fotokopie scheckkarte papier ec-karte führerscheinkopie vorne hinten blatt werksausweis vorderseite dokument',
    'image-to-pdf':
      'scannen dokument machen erstellen konvertieren jpeg speichern screenshot quittung beleg rechnung hausaufgaben notizen tafel vertrag brief album kamera seiten buch unterlagen mehrere bewerbung abfotografieren papiere eine fotos',
    'image-compress':
      'machen reduzieren zu für e-mail speicherplatz jpg upload bildgröße bildqualität verringern optimieren webseite leichter megabyte kilobyte anhang hochladen formular limit weniger dateigrösse kleinere kompression schrumpfen senken bilddatei sparen logos hat viele sendbar kleinste senden mini winzig jpeg komprimieren',
    'image-resize':
      'fotos machen vergrößern pixel auflösung abmessungen dimension strecken px hintergrundbild vorschaubild dehnen hd 4k passfoto profilbild banner icon drucken halbieren kleineres größeres bringen logos verringern mini bildbearbeitung bearbeiten',
    'image-crop':
      'ausschneiden abschneiden rand quadratisch profilbild freistellen passbild teil stück rund kreis kopf gesicht passfoto porträt hochformat querformat 16:9 bereich auswählen entfernen ausschnitte kasten wegschneiden bildbearbeitung bearbeiten screenshot bild rahmen',
    'markdown-preview':
      'md datei öffnen anzeigen ansehen lesen readme editor github text formatierung dokument html umwandeln',
    'hash-gen':
      'prüfsumme checksumme fingerabdruck verschlüsseln datei download vergleichen passwort geheim hashing integrität unverändert md5 sha1',
    'base-convert':
      'binärzahl dualzahl umwandeln binärcode bits binärrechner binärsystem hexrechner 0x basis 8 nullen einsen computer in',
    'unit-converter':
      'umrechnen umrechnung umwandeln rechner berechnen ausrechnen berechnung rechnen wie viel viele hat sind größe metrisch formel formeln mathe ergebnis tabelle wert zahl gleich entspricht kostet kosten bin ist schätzen schätzung umrechner prozent maße maß',
    'cn-convert': 'taiwan hongkong text sprache lernen lesen übersetzer',
    'rmb-convert': 'geld scheck preis',
    pinyin: 'aussprache aussprechen lesen lateinische lernen name übersetzer laut',
    relatives:
      'onkel tante oma opa großmutter großvater cousin schwager schwester sohn tochter ehefrau ehemann neffe nichte großeltern familienmitglieder stammbaum',
    'jwt-decode': 'token entschlüsseln decoder auslesen json web login prüfen abgelaufen claims zugriff',
    'sql-format':
      'datenbank code einrücken schön mysql postgresql sqlite aufräumen lesbar ausrichten abfrage datenbankabfrage',
    'image-format':
      'fotos jpg ändern dateiformat dateityp speichern bilddatei transparent dateiendung als umformatieren wechseln konvertierung heic heif iphone gif bmp avif',
    'regex-test': 'suchmuster prüfen suchen ersetzen validieren e-mail telefonnummer textsuche textmuster',
    'json-to-ts': 'generieren definition schema ts klasse api konverter',
    'text-clean':
      'einträge alphabetisch ordnen zeilenumbrüche aufräumen absätze tabulatoren wiederholungen namen e-mails listen wörter a-z spalte excel umdrehen kopierter säubern bereinigen überflüssige nach formatierung',
    'unicode-convert':
      'sonderzeichen zeichencode umlaute codieren dekodieren emojis ascii buchstaben komische codepoint u+',
    'utf8-encode': 'umlaute binär falsche zeichensatz decodieren ascii kaputte komische utf8',
    'hex-encode': 'ascii bytes string zeichen decoder buchstaben übersetzen',
    'escape-encode': 'prozent decodieren url',
    'js-formatter':
      'schön einrücken aufräumen verkleinern komprimieren webseite quelltext lesbar quellcode programmcode reparieren source entwirren zeile website minify prettier programmieren',
    'css-formatter':
      'stylesheet einrücken aufräumen verkleinern komprimieren lesbar quellcode source stile website minify',
    'json-escape':
      'komprimieren verkleinern einzeilig anführungszeichen escapen kompakt minify leerzeichen entfernen zeilenumbruch',
    'morse-code':
      'morsealphabet morsezeichen übersetzer piepen lernen licht geheimcode telegraf punkt strich decodieren entschlüsseln nachricht funker hallo schreiben sagen notsignal',
    'xml-json': 'konvertieren datei umwandlung öffnen format feed rss lesen parser umformen',
  },
} satisfies Texts;
