import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Fusionner des PDF – Réunir plusieurs fichiers en un seul',
    description:
      'Ordonnez des fichiers PDF et réunissez-les en un seul document. Vos fichiers restent sur votre appareil.',
    keywords: ['fusionner des PDF', 'assembler des PDF', 'fusion de PDF', 'regrouper des PDF'],
  },
  picker: {
    prompt: 'Déposez les PDFs ici ou sélectionnez-les depuis votre appareil',
    hint: "Jusqu'à 20 fichiers, 100 Mo au total, et 200 pages après fusion",
    buttonLabel: 'choisir des fichiers PDF',
  },
  refusals: {
    type: 'Seulement les fichiers PDF peuvent être ajoutés. Supprimez les autres types de fichiers et réessayez.',
    size: 'Chaque PDF doit faire au plus 50 Mo.',
    count: "Vous pouvez fusionner jusqu'à {max} PDFs en même temps.",
    totalSize: 'La taille totale du fichier combiné ne doit pas dépasser 100 Mo.',
  },
  list: {
    heading: 'ordre de fusion',
    summary: '{count} fichiers · {size}',
  },
  failures: {
    tooFewFiles: 'Ajouter au moins deux fichiers PDF.',
    tooManyPages: 'Le nombre total de pages du PDF fusionné ne doit pas dépasser {max}.',
    unreadable:
      'Impossible de lire « {name} ». Enlevez ce fichier et essayez de nouveau ; les autres fichiers et leur ordre sont conservés.',
    other: "Le fichier PDF n'a pas pu être créé. Vérifiez l'espace disponible et réessayez.",
  },
  status: {
    reading: 'lecture des PDF…',
    writing: 'création du fichier fusionné…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'Les fichiers sont traités dans ce navigateur et ne sont jamais envoyés',
} satisfies Texts;
