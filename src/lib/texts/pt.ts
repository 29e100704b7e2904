/*
 * Holds the Portuguese wording of the shared words, in the European variety: “ficheiros” and “A
 * carregar…” rather than the Brazilian “arquivos” and “Carregando…”. New entries should keep to
 * it.
 */
import type {Texts} from './en.ts';

/**
 * The order of the keys is free, but keeping that of the English file makes the two easy to
 * compare; `satisfies` looks only at names and types.
 */
export default {
  copy: 'Copiar',
  copied: 'Copiado ✓',
  clear: 'Limpar',
  swap: 'Trocar',
  encode: {
    label: 'Codificar',
    inputLabel: 'Texto de entrada',
    placeholder: 'Introduza o texto a codificar…',
    heading: 'Resultado codificado',
    failure: 'Não foi possível codificar',
  },
  decode: {
    label: 'Descodificar',
    heading: 'Resultado descodificado',
  },
  result: 'Resultado',
  resultReady: 'Resultado pronto',
  escape: 'Aplicar escape',
  unescape: 'Remover escape',
  escapedInput: 'Texto com escape',
  liveHint: 'O resultado é atualizado à medida que escreve.',
  blankInput: 'Introduza algum texto',
  library: {
    loading: 'A carregar…',
    failed: 'Uma parte desta ferramenta não foi carregada. Tente novamente ou recarregue a página.',
    retry: 'Tentar novamente',
    reload: 'Recarregar a página',
  },
  processedLocally: 'Processado inteiramente no seu navegador — nenhum dado é enviado a servidores',
  staysOnDevice: 'Processamento completo no seu navegador — os ficheiros nunca saem do seu dispositivo',
} satisfies Texts;
