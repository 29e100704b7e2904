import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Verifica di espressioni regolari – Risultati mentre scrivi',
    description: 'Prova un’espressione regolare sul tuo testo e guarda ogni corrispondenza evidenziata mentre scrivi.',
    keywords: ['verifica regex', 'espressione regolare', 'corrispondenze regex', 'testare regex'],
  },
  pattern: 'Espressione regolare',
  patternPlaceholder: 'ad es. \\d{3}-\\d{4}',
  flags: 'Flag',
  flagNames: {g: 'Globale', i: 'Ignora maiuscole', m: 'Multiriga', s: 'Dotall'},
  text: 'Testo di prova',
  textPlaceholder: 'Inserisci il testo da verificare…',
  matches: 'Corrispondenze: {count}',
  noMatch: 'Nessuna corrispondenza',
  details: 'Dettagli delle corrispondenze',
  match: 'Indice {index}: {text}',
  groups: 'Gruppi: [{groups}]',
  timeout: 'L’espressione ha richiesto più di 250 ms ed è stata interrotta per mantenere l’app reattiva.',
  failed: 'Impossibile eseguire l’espressione.',
} satisfies Texts;
