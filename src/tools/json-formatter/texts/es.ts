import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formateador de JSON – Formatea, minifica y valida',
    description: 'Formatea, minifica y valida JSON, o conviértelo a CSV o YAML. Todo se hace en tu dispositivo.',
    keywords: ['formateador de JSON', 'embellecer JSON', 'validar JSON', 'JSON a CSV', 'JSON a YAML'],
  },
} satisfies Texts;
