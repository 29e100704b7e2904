import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID-Generator – zufällige UUIDs (v4) in Serie',
    description:
      'Erzeugen Sie eine oder viele zufällige UUIDs der Version 4 auf einmal: mit Bindestrichen, ohne oder in Großbuchstaben.',
    keywords: ['UUID generieren', 'GUID-Generator', 'UUID Version 4', 'zufällige UUID'],
  },
} satisfies Texts;
