import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dividir PDF – Extrair páginas e intervalos',
    description:
      'Divida um PDF em páginas individuais ou em intervalos e guarde as partes num ZIP. O ficheiro não sai do seu dispositivo.',
    keywords: ['dividir PDF', 'separar PDF', 'extrair páginas de um PDF', 'cortar PDF'],
  },
  picker: {
    prompt: 'Arraste um PDF aqui ou escolha um ficheiro do seu dispositivo',
    hint: 'até 50 MB e 200 páginas',
    buttonLabel: 'escolher um ficheiro PDF',
  },
  summary: '{pageCount} páginas · {size}',
  method: {
    legend: 'método de divisão',
    pages: 'Guardar cada página separadamente',
    ranges: 'dividir por intervalos de página',
  },
  ranges: {
    label: 'intervalos de página',
    placeholder: 'Exemplo: 1-3,5,8-10',
    help: 'Cada intervalo separado por vírgula transforma-se num PDF, entregue juntamente em um ficheiro ZIP.',
  },
  refusals: {
    type: 'escolher um ficheiro PDF.',
    size: 'O PDF deve ter no máximo 50 MB.',
    tooManyPages: 'O PDF não pode exceder {maxPages} páginas.',
    unreadable: 'O PDF não foi possível ler. Pode estar encriptado, danificado ou não suportado.',
  },
  status: {
    reading: 'A ler o PDF…',
    pages: 'divisão de cada página…',
    ranges: 'A extrair os intervalos seleccionados…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: 'Introduza as páginas de 1 a {pageCount}, por exemplo 1-3,5,8-10.',
    other: 'O PDF não foi possível dividir. Escolha o ficheiro novamente e tente novamente.',
  },
  save: 'Guardar ZIP',
  share: 'Partilhar ZIP',
  note: 'O seu PDF processa-se neste navegador e nunca é carregado',
} satisfies Texts;
