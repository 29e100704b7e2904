import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mise en forme JS/HTML – Indenter et minifier',
    description: 'Mettez en forme ou minifiez du JavaScript et du HTML. Votre code reste sur votre appareil.',
    keywords: ['formater du JavaScript', 'formater du HTML', 'indenter du JS', 'minifier du JavaScript'],
  },
  inputLabel: 'Entrée {name} Code',
  placeholder: 'Collez votre code {name} ici...',
  blankInput: 'Veuillez saisir du code',
  unchanged: "Aucun espace blanc n'a pu être supprimé de manière sécurisée. Le code original est affiché.",
} satisfies Texts;
