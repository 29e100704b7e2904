import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur d’images – PNG, JPEG et WebP',
    description: 'Convertissez des images entre PNG, JPEG et WebP. Vos images restent sur votre appareil.',
    keywords: ["convertisseur d'images", 'PNG en JPEG', 'JPEG en WebP', 'WebP en PNG'],
  },
} satisfies Texts;
