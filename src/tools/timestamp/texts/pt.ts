import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de marcas temporais – De Unix para data e vice-versa',
    description: 'Converta marcas temporais Unix em datas e datas em marcas temporais, em segundos ou milissegundos.',
    keywords: ['marca temporal Unix', 'conversor de timestamp', 'conversor epoch', 'timestamp para data'],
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
