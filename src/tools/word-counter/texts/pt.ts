import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
  inputLabel: 'Colar ou digitar texto',
  placeholder: 'Escreva ou cole o seu texto aqui — as estatísticas atualizam em tempo real...',
  figures: {
    chars: 'Carateres',
    charsNoSpace: 'Sem espaços',
    words: 'Palavras',
    sentences: 'Frases',
    paragraphs: 'Parágrafos',
    lines: 'Linhas',
    readingTime: 'Tempo de leitura',
  },
} satisfies Texts;
