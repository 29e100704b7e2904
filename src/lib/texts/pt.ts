import type {Texts} from './en.ts';

export default {
  copy: 'Copiar',
  copied: 'Copiado ✓',
  clear: 'Limpar',
  swap: 'Trocar',
  liveHint: 'O resultado é atualizado à medida que escreve.',
  blankInput: 'Introduza algum texto',
  processedLocally: 'Processado inteiramente no seu navegador — nenhum dado é enviado a servidores',
} satisfies Texts;
