import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Autenticador 2FA – Genera códigos TOTP',
    description:
      'Genera códigos 2FA temporales a partir de una clave Base32 o un URI otpauth. Los códigos se calculan por completo en tu dispositivo.',
    keywords: ['autenticador 2FA', 'generador TOTP', 'código de un solo uso', 'verificación en dos pasos', 'otpauth'],
  },
  secret: {
    label: 'Pega aquí tu clave 2FA',
    placeholder: 'Clave o URI otpauth',
    clear: 'Borrar clave',
    show: 'Mostrar clave',
    hide: 'Ocultar clave',
    help: 'Pega una clave Base32 o un URI otpauth completo. Se admiten espacios, guiones y «=» al final.',
    uriHelp: 'La cuenta, el algoritmo, los dígitos y el intervalo se leen del URI.',
  },
  paste: {
    label: 'Pegar del portapapeles',
    failed: 'No se ha podido leer el portapapeles. Mantén pulsado el campo para pegar.',
    empty: 'No hay texto en el portapapeles',
  },
  privacy:
    'Pega una clave secreta para obtener un código al instante. La clave solo permanece en la memoria de esta página y no se envía ni se guarda. Se borra al recargar la página o salir de ella.',
  settings: {
    heading: 'Ajustes manuales',
    algorithm: 'Algoritmo',
    digits: 'Longitud del código',
    digitsChoice: '{digits} dígitos',
    period: 'Intervalo de renovación',
    periodChoice: '{seconds} segundos',
  },
  code: {
    heading: 'Código de un solo uso',
    awaited: 'Introduce una clave secreta para ver el código al instante',
    copy: 'Copiar código de un solo uso',
    copied: 'Copiado',
    refresh: 'Se renueva en {seconds} s',
    digits: '{digits} dígitos',
  },
  errors: {
    SECRET_TOO_SHORT: 'La clave secreta es demasiado corta. Comprueba que la has copiado entera.',
    INVALID_BASE32: 'La clave secreta no es Base32 válido. Solo puede contener A–Z y 2–7.',
    INVALID_URI: 'El URI otpauth no es válido',
    TOTP_ONLY: 'Esta herramienta solo admite TOTP, basado en el tiempo, y no HOTP',
    UNSUPPORTED_ALGORITHM: 'El URI usa un algoritmo no compatible',
    UNSUPPORTED_DIGITS: 'El URI debe pedir un código de 6 u 8 dígitos',
    INVALID_PERIOD: 'El intervalo del URI debe estar entre 15 y 120 segundos',
    WEB_CRYPTO_UNAVAILABLE: 'Este navegador no puede calcular códigos de forma segura',
  },
  unreadable: 'No se ha podido leer la clave secreta. Revisa lo que has escrito.',
} satisfies Texts;
