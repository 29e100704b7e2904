import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
  caption: 'Arrastra para seleccionar la zona de corte',
  area: 'Zona de recorte de la imagen. Arrastra para seleccionar o usa los campos numéricos a continuación.',
  aspectRatio: 'Relación de aspecto',
  free: 'Gratuito',
  width: 'Width',
  height: 'Height',
  crop: 'Cortar imagen',
  cropping: 'Cortando…',
  failed: 'No se ha podido recortar la imagen. Elige nuevamente la zona de recorte y vuelve a intentarlo.',
  preview: 'Vista previa de la imagen cortada',
} satisfies Texts;
