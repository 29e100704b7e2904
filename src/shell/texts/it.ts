import type {Texts} from './en.ts';

export default {
  description: 'Strumenti offline per i file di ogni giorno e messaggi QR che si aprono una sola volta.',
  brandLabel: 'Quorvane per la home',
  navigationLabel: 'Navigazione principale',
  tabs: {
    home: 'Home',
    tools: 'Strumenti',
    favorites: 'Preferiti',
    settings: 'Impostazioni',
  },
  addFavorite: 'Aggiungi ai preferiti',
  removeFavorite: 'Rimuovi dai preferiti',
  back: 'Torna alla pagina che ha aperto questo strumento',
  shareTool: 'Condividi il tool',
  shareThisTool: 'Condividi questo strumento',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'Copia manualmente il link del tool',
  errorTitle: 'Qualcosa è andato storto',
  errorMessage: 'La pagina non è riuscita a caricarsi. Riprova.',
  retry: 'Riprova',
} satisfies Texts;
