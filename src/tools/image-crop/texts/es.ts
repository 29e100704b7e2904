import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Recortar imagen – Proporción libre o fija',
    description: 'Arrastra para recortar una imagen libremente o en 1:1, 4:3 o 16:9, y guárdala como JPEG, PNG o WebP.',
    keywords: ['recortar imagen', 'recortador de imágenes', 'recortar foto', 'relación de aspecto'],
  },
  caption: 'Arrastra para seleccionar la zona de corte',
  area: 'Zona de recorte de la imagen. Arrastra para seleccionar o usa los campos numéricos a continuación.',
  aspectRatio: 'Relación de aspecto',
  free: 'Libre',
  width: 'Width',
  height: 'Height',
  crop: 'Cortar imagen',
  cropping: 'Cortando…',
  failed: 'No se ha podido recortar la imagen. Elige nuevamente la zona de recorte y vuelve a intentarlo.',
  preview: 'Vista previa de la imagen cortada',
} satisfies Texts;
