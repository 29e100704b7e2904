import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ritaglia immagine – Proporzioni libere o fisse',
    description: 'Ritaglia un’immagine liberamente o in 1:1, 4:3 o 16:9 e salvala in JPEG, PNG o WebP.',
    keywords: ['ritagliare immagine', 'ritaglio immagini', 'ritagliare foto', 'proporzioni immagine'],
  },
  caption: "Trascina per selezionare l'area da tagliare",
  area: "Area di taglio dell'immagine. Trascina per selezionare, oppure usa i campi numerici qui sotto.",
  aspectRatio: 'Rapporto di aspetto',
  free: 'Libero',
  width: 'Width',
  height: 'Height',
  crop: "Taglia l'immagine",
  cropping: "Sto ritagliando l'immagine…",
  failed: "Impossibile tagliare l'immagine. Seleziona nuovamente l'area di taglio e riprova.",
  preview: "Anteprima dell'immagine tagliata",
} satisfies Texts;
