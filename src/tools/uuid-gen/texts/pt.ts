import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate random version 4 UUIDs, one or many at once: with dashes, without them, or in upper case.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
  },
  heading: 'UUIDs gerados',
  copyAll: 'Copiar tudo',
  generating: 'Gerando UUIDs…',
  formats: {
    default: 'Padrão',
    'no-dash': 'Sem hífenes',
    upper: 'Maiúsculas',
  },
  count: 'Contagem: {count}',
  generate: 'Gerar {count} novos UUIDs',
  note: 'Gerado no seu navegador utilizando {call}',
} satisfies Texts;
