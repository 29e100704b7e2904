import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de JSON – Formatar, minificar e validar',
    description: 'Formate, minifique e valide JSON, ou converta-o em CSV ou YAML. Tudo é feito no seu dispositivo.',
    keywords: ['formatador de JSON', 'indentar JSON', 'validar JSON', 'JSON para CSV', 'JSON para YAML'],
  },
  modeCaption: 'Formatação de saída',
  modes: {
    pretty: {
      label: 'Formatar',
      description: 'Com indentação',
      run: 'Formatar JSON',
    },
    minify: {
      label: 'Minificar',
      description: 'Remover espaços em branco',
      run: 'Minificar JSON',
    },
    csv: {
      label: 'Para CSV',
      description: 'De matriz para tabela',
      run: 'Converter para CSV',
    },
    yaml: {
      label: 'Para YAML',
      description: 'Formato YAML',
      run: 'Converter para YAML',
    },
  },
  inputLabel: 'Entrada JSON',
  loadSample: 'Carregar exemplo',
  blankInput: 'Por favor, introduza o conteúdo do JSON',
  syntaxErrorPrefix: 'Erro de sintaxe no JSON: ',
  heading: 'Saída',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'Não é possível criar uma linha CSV a partir de null. Remova os elementos null da matriz.',
  },
} satisfies Texts;
