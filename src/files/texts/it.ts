/*
 * Holds the Italian wording as a constant object that is built once, when the module is first
 * loaded, and then shared by all who import it. Its keys follow the English texts, which are
 * imported as a type only.
 */
import type {Texts} from './en.ts';

/**
 * The keys under `links` need their quotes because of the hyphens, and must match the English ones
 * letter for letter. The values are free: the compiler asks only that each is a string, so a text
 * left in another language passes.
 */
export default {
  saveImage: 'Salva immagine',
  shareImage: 'Condividi immagine',
  savePdf: 'Salva PDF',
  sharePdf: 'Condividi PDF',
  panel: {
    saving: 'Salvataggio in corso...',
    sharing: 'Condivisione…',
    saveFailed: 'Impossibile salvare il file. Riprova.',
    shareFailed: 'Impossibile condividere il file. Riprova.',
    shareReady: 'Il file è pronto. Fai clic su Condividi ancora.',
    unsupported: 'Il dispositivo non può condividere questo formato. Puoi salvare il file.',
  },
  rename: {
    name: 'Nome file',
    invalid: 'Usa un nome di file più breve, senza simboli di percorso o caratteri di controllo.',
  },
  preview: {
    image: 'Anteprima immagine',
    pdf: 'Anteprima PDF',
    close: 'Chiudi',
    previous: 'Precedente',
    next: 'Avanti',
    page: 'Page {page} of {count}',
    unavailable: 'La anteprima non è disponibile. Puoi comunque salvare o condividere il file.',
  },
  sharedImages: {
    reading: 'Legge immagini condivise…',
    readFailed:
      'Impossibile leggere le immagini condivise. Seleziona fino a 20 immagini, ciascuna di massimo 25 MiB e 40 megapixel, per un totale massimo di 100 MiB.',
    otherUses: 'Altre applicazioni degli originali condivisi',
    links: {
      'id-card-a4': 'Posiziona entrambi i lati su una pagina A4',
      'image-privacy': 'Oscura, aggiungi filigrana o unisci',
      'image-compress': "Comprimi l'originale condiviso",
      'image-to-pdf': 'Crea un PDF dagli originali condivisi',
    },
  },
} satisfies Texts;
