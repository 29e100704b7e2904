import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de UUID – Vários UUID v4 aleatórios de uma vez',
    description:
      'Gere um ou vários UUID aleatórios da versão 4 de uma só vez: com hífenes, sem hífenes ou em maiúsculas.',
    keywords: ['gerador de UUID', 'gerador de GUID', 'UUID v4', 'UUID aleatório'],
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
