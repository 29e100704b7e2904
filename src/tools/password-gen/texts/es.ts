import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de contraseñas – Aleatorias y seguras',
    description:
      'Genera en tu dispositivo contraseñas aleatorias y seguras, con la longitud y los caracteres que elijas.',
    keywords: ['generador de contraseñas', 'contraseña aleatoria', 'contraseña fuerte', 'contraseña segura'],
  },
} satisfies Texts;
