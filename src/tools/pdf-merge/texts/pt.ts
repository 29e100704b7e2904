import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unir PDF – Juntar vários PDF num só',
    description: 'Ordene ficheiros PDF e junte-os num só documento. Os ficheiros não saem do seu dispositivo.',
    keywords: ['unir PDF', 'combinar PDF', 'juntar PDF', 'agrupar ficheiros PDF'],
  },
  picker: {
    prompt: 'Arraste PDFs aqui ou escolha ficheiros do seu dispositivo',
    hint: 'Até 20 ficheiros, 100 MB no total e 200 páginas após a fusão',
    buttonLabel: 'Escolher ficheiros PDF',
  },
  refusals: {
    type: 'Só ficheiros PDF podem ser adicionados. Remova outros tipos de ficheiro e tente novamente.',
    size: 'Cada PDF deve ter no máximo 50 MB.',
    count: 'Pode mesclar até {max} PDFs de uma só vez.',
    totalSize: 'O tamanho total do ficheiro combinado não deve exceder 100 MB.',
  },
  list: {
    heading: 'ordem de junção',
    summary: '{count} ficheiros · {size}',
  },
  failures: {
    tooFewFiles: 'Adicione pelo menos dois ficheiros PDF.',
    tooManyPages: 'O número total de páginas do PDF mesclado não pode exceder {max}.',
    unreadable:
      'Não foi possível ler “{name}”. Remova esse ficheiro e tente novamente; os outros ficheiros e sua ordem estão preservados.',
    other: 'O ficheiro PDF não foi possível criar. Verifique o espaço disponível e tente novamente.',
  },
  status: {
    reading: 'A ler PDFs…',
    writing: 'A criar o ficheiro combinado…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'Os ficheiros processam-se neste navegador e nunca são carregados',
} satisfies Texts;
