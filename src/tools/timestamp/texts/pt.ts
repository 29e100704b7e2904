import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
  clock: {
    label: 'Timestamp Unix atual',
    waiting: 'Leitura do tempo do dispositivo',
  },
  toDate: {
    heading: 'Timestamp → Data',
    placeholder: 'Introduza o timestamp (em segundos ou ms)',
    localTime: 'Hora local',
    failure: 'timestamp inválido',
  },
  toTimestamp: {
    heading: 'Data → Timestamp',
    seconds: 'segundos',
    milliseconds: 'milissegundos',
    failure: 'Formato de data inválido — use YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Atualiza-se automaticamente à medida que escreve',
} satisfies Texts;
