import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
  caption: "Trascina per selezionare l'area da tagliare",
  area: "Area di taglio dell'immagine. Trascina per selezionare, oppure usa i campi numerici qui sotto.",
  aspectRatio: 'Rapporto di aspetto',
  free: 'Gratuito',
  width: 'Width',
  height: 'Height',
  crop: "Taglia l'immagine",
  cropping: "Sto riducendo l'immagine…",
  failed: "Impossibile tagliare l'immagine. Seleziona nuovamente l'area di taglio e riprova.",
  preview: "Anteprima dell'immagine tagliata",
} satisfies Texts;
