import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mise en forme JSON – Indenter, minifier et valider',
    description:
      'Mettez en forme, minifiez et validez du JSON, ou convertissez-le en CSV ou en YAML. Tout se passe sur votre appareil.',
    keywords: ['formater du JSON', 'indenter du JSON', 'validateur JSON', 'JSON en CSV', 'JSON en YAML'],
  },
  modeCaption: 'Format de sortie',
  modes: {
    pretty: {
      label: 'Mettre en forme',
      description: 'Avec indentation',
      run: 'Mettre le JSON en forme',
    },
    minify: {
      label: 'Minifier',
      description: 'Supprimer les espaces',
      run: 'Minifier le JSON',
    },
    csv: {
      label: 'Vers CSV',
      description: 'Tableau vers table',
      run: 'Convertir en CSV',
    },
    yaml: {
      label: 'Vers YAML',
      description: 'Format YAML',
      run: 'Convertir en YAML',
    },
  },
  inputLabel: 'Entrer du JSON',
  loadSample: 'Charger un exemple',
  blankInput: 'Veuillez entrer du contenu JSON',
  syntaxErrorPrefix: 'Erreur de syntaxe JSON : ',
  heading: 'Sortie',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'Impossible de créer une ligne CSV à partir de null. Retirez les éléments null du tableau.',
  },
} satisfies Texts;
