import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Einmalnachricht',
    description: 'Text verschlüsselt über einen fünf Minuten gültigen Einmallink teilen.',
    keywords: [
      'Geheimnis einmalig teilen',
      'einmalige Nachricht',
      'Text vorübergehend teilen',
      'selbstzerstörende Notiz',
      'nach dem Lesen löschen',
      'Kurzcode',
    ],
  },
} satisfies Texts;
