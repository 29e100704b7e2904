import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Da immagine a PDF – Converti JPG, PNG e WebP',
    description:
      'Metti in ordine immagini JPG, PNG o WebP e salvale in un unico PDF. Le immagini restano sul tuo dispositivo.',
    keywords: ['da immagine a PDF', 'da JPG a PDF', 'da PNG a PDF', 'foto in PDF'],
  },
} satisfies Texts;
