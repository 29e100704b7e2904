import type {Texts} from './en.ts';

export default {
  description: 'Herramientas sin conexión para tus archivos del día a día y mensajes QR que se abren una sola vez.',
  brandLabel: 'Inicio de Quorvane',
  navigationLabel: 'Navegación principal',
  tabs: {
    home: 'Inicio',
    tools: 'Herramientas',
    favorites: 'Favoritos',
    settings: 'Ajustes',
  },
  addFavorite: 'Añadir a favoritos',
  removeFavorite: 'Quitar de favoritos',
  back: 'Volver a la página que abrió esta herramienta',
  shareTool: 'Compartir herramienta',
  shareThisTool: 'Compartir esta herramienta',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'Copiar manualmente el enlace de la herramienta',
  errorTitle: 'Algo ha ido mal',
  errorMessage: 'La página no se ha cargado correctamente. Por favor, inténtalo de nuevo.',
  retry: 'Volver a intentar',
} satisfies Texts;
