import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Diviser un PDF – Extraire des pages',
    description:
      'Divisez un PDF page par page ou par plages de pages, et enregistrez le tout dans un ZIP. Le fichier reste sur votre appareil.',
    keywords: ['diviser un PDF', 'découper un PDF', 'extraire des pages PDF', 'séparer un PDF'],
  },
  picker: {
    prompt: 'Déposez un PDF ici ou sélectionnez un fichier depuis votre appareil',
    hint: "jusqu'à 50 Mo et 200 pages",
    buttonLabel: 'choisir un fichier PDF',
  },
  summary: '{pageCount} pages · {size}',
  method: {
    legend: 'méthode de division',
    pages: 'Enregistrer chaque page séparément',
    ranges: 'diviser par plage de pages',
  },
  ranges: {
    label: 'plages de pages',
    placeholder: 'Exemple : 1-3,5,8-10',
    help: 'Chaque plage séparée par des virgules devient un PDF, regroupé dans un même fichier ZIP.',
  },
  refusals: {
    type: 'choisir un fichier PDF.',
    size: 'Le PDF doit faire moins de 50 Mo.',
    tooManyPages: 'Le PDF ne peut pas dépasser {maxPages} pages.',
    unreadable: 'Ce PDF ne peut pas être lu. Il peut être chiffré, endommagé ou non pris en charge.',
  },
  status: {
    reading: 'Lecture du PDF…',
    pages: 'division de chaque page…',
    ranges: 'Extraction des ranges sélectionnées…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: 'Saisissez les pages de 1 à {pageCount}, par exemple 1-3,5,8-10.',
    other: 'Ce PDF ne peut pas être divisé. Choisissez le fichier à nouveau et réessayez.',
  },
  save: 'Enregistrer le ZIP',
  share: 'Partager le ZIP',
  note: "Votre PDF est traité dans ce navigateur et n'est jamais envoyé",
} satisfies Texts;
