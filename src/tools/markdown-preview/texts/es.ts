import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vista previa de Markdown – El resultado mientras escribes',
    description: 'Escribe en Markdown y mira al momento el resultado con formato. El texto no sale de tu dispositivo.',
    keywords: ['vista previa de Markdown', 'editor de Markdown', 'Markdown a HTML', 'visor de Markdown'],
  },
  loadSample: 'Cargar ejemplo',
  copy: 'Copiar HTML',
  copied: 'Copiado ✓',
  placeholder: 'Escribe tu texto en Markdown aquí...',
  preview: 'Vista previa',
  emptyHint: 'La vista previa aparecerá aquí…',
  imageMarker: 'No se ha cargado la imagen externa',
  failed: 'No se puede mostrar la vista previa de este texto. Prueba con un fragmento más corto.',
} satisfies Texts;
