import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de JSON – Formatar, minificar e validar',
    description: 'Formate, minifique e valide JSON, ou converta-o em CSV ou YAML. Tudo é feito no seu dispositivo.',
    keywords: ['formatador de JSON', 'indentar JSON', 'validar JSON', 'JSON para CSV', 'JSON para YAML'],
  },
} satisfies Texts;
