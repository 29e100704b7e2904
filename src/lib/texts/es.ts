import type {Texts} from './en.ts';

export default {
  copy: 'Copiar',
  copied: 'Copiado ✓',
  clear: 'Borrar',
  swap: 'Intercambiar',
  liveHint: 'El resultado se actualiza mientras escribes.',
  blankInput: 'Escribe algo primero',
  processedLocally: 'Procesado completamente en tu navegador — no se envía ningún dato a un servidor',
} satisfies Texts;
