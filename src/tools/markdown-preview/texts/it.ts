import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Anteprima Markdown – Vedi il risultato mentre scrivi',
    description: 'Scrivi in Markdown e guarda subito il risultato formattato. Il testo resta sul tuo dispositivo.',
    keywords: ['anteprima Markdown', 'editor Markdown', 'da Markdown a HTML', 'visualizzatore Markdown'],
  },
  loadSample: 'Carica esempio',
  copy: 'Copia HTML',
  copied: 'Copiato ✓',
  placeholder: 'Inserisci qui il tuo Markdown...',
  preview: 'Anteprima',
  emptyHint: 'Qui apparirà l’anteprima…',
  imageMarker: 'Immagine esterna non caricata',
  failed: 'Impossibile mostrare l’anteprima di questo testo. Prova con una parte più breve.',
} satisfies Texts;
