import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Autenticador 2FA – Gerar códigos TOTP',
    description:
      'Gere códigos 2FA temporários a partir de uma chave Base32 ou de um URI otpauth. Os códigos são calculados inteiramente no seu dispositivo.',
    keywords: [
      'autenticador 2FA',
      'gerador TOTP',
      'código de utilização única',
      'autenticação de dois fatores',
      'otpauth',
    ],
  },
  secret: {
    label: 'Cole aqui a chave 2FA',
    placeholder: 'Chave ou URI otpauth',
    clear: 'Limpar chave',
    show: 'Mostrar chave',
    hide: 'Ocultar chave',
    help: 'Cole uma chave Base32 ou um URI otpauth completo. São aceites espaços, hífenes e «=» no fim.',
    uriHelp: 'A conta, o algoritmo, os dígitos e o intervalo são lidos do URI.',
  },
  paste: {
    label: 'Colar da área de transferência',
    failed: 'Não foi possível ler a área de transferência. Mantenha o campo premido para colar.',
    empty: 'Não há texto na área de transferência',
  },
  privacy:
    'Cole uma chave secreta para obter logo um código. A chave fica apenas na memória desta página e não é enviada nem guardada. É apagada ao recarregar a página ou ao sair dela.',
  settings: {
    heading: 'Definições manuais',
    algorithm: 'Algoritmo',
    digits: 'Comprimento do código',
    digitsChoice: '{digits} dígitos',
    period: 'Intervalo de atualização',
    periodChoice: '{seconds} segundos',
  },
  code: {
    heading: 'Código de utilização única',
    awaited: 'Introduza uma chave secreta para ver logo o código',
    copy: 'Copiar código de utilização única',
    copied: 'Copiado',
    refresh: 'Atualiza em {seconds} s',
    digits: '{digits} dígitos',
  },
  errors: {
    SECRET_TOO_SHORT: 'A chave secreta é demasiado curta. Verifique se foi copiada por inteiro.',
    INVALID_BASE32: 'A chave secreta não é Base32 válido. Só pode conter A–Z e 2–7.',
    INVALID_URI: 'O URI otpauth é inválido',
    TOTP_ONLY: 'Esta ferramenta só suporta TOTP, baseado no tempo, e não HOTP',
    UNSUPPORTED_ALGORITHM: 'O URI usa um algoritmo não suportado',
    UNSUPPORTED_DIGITS: 'O URI tem de pedir um código de 6 ou 8 dígitos',
    INVALID_PERIOD: 'O intervalo do URI tem de estar entre 15 e 120 segundos',
    WEB_CRYPTO_UNAVAILABLE: 'Este navegador não consegue calcular códigos em segurança',
  },
  unreadable: 'Não foi possível ler a chave secreta. Verifique o que introduziu.',
} satisfies Texts;
