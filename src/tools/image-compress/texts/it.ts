import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comprimi una foto alla dimensione che ti serve',
    description:
      'Porta una foto sotto i 200 KB, i 500 KB, 1 MB o un limite a tua scelta, oppure imposta tu formato e qualità.',
    keywords: [
      'comprimere foto',
      'compressione immagini',
      'comprimere a 200 KB',
      'comprimere a 500 KB',
      'ridurre peso immagine',
      'dimensione desiderata',
    ],
  },
} satisfies Texts;
