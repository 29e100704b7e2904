/*
 * Supplies the Spanish wording of the tool catalogue, as plain data without logic. The catalogue
 * module reads the category labels by key and walks the tools in the order written here, adding a
 * category and an icon to each by slug. Labels, descriptions and search words can be reworded
 * freely, but the keys are shared with routes and stored lists and must stay as they are. The
 * English file provides only the type that the object is checked against; the import is erased
 * when compiled, so there is no fallback to English wording at run time.
 */
import type {Texts} from './en.ts';

/**
 * The catalogue spreads each entry into its list item. `pinyin`, for instance, contributes "Chino
 * a pinyin", its description and four keywords, and receives category `utility` and icon `type`.
 * Moving an entry moves the tool in Spanish builds only. The closing `satisfies Texts` reports
 * missing or unknown slugs but cannot tell whether a text is still accurate, so a changed feature
 * needs its wording revised here too, such as the five-minute limit of `burn-after-reading`. Four
 * tools about Chinese keep a keyword in Chinese characters, so that a search in that script can
 * match them in a Spanish build.
 */
export default {
  categories: {
    writing: 'Escritura',
    code: 'Herramientas de desarrollo',
    translate: 'Traducción',
    utility: 'Utilidades',
  },
  tools: {
    'json-formatter': {
      name: 'Formateador de JSON',
      description: 'Formatea, minifica y valida JSON, o conviértelo a CSV o YAML.',
    },
    'password-gen': {
      name: 'Generador de contraseñas',
      description: 'Genera contraseñas aleatorias y seguras con la longitud y los tipos de caracteres que elijas.',
    },
    '2fa-authenticator': {
      name: 'Autenticador de dos factores',
      description: 'Genera códigos TOTP en tu dispositivo a partir de una clave Base32 o un URI otpauth.',
      keywords: ['2fa', 'TOTP', 'autenticador', 'contraseña de un solo uso', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Envía un mensaje QR sin conexión a un dispositivo concreto. Se abre una sola vez.',
      keywords: ['vok', 'mensaje sin conexión', 'QR de un solo uso', 'QR de recepción'],
    },
    'burn-after-reading': {
      name: 'Mensaje de un solo uso',
      description: 'Comparte un texto con un enlace cifrado que se abre una sola vez en un plazo de cinco minutos.',
      keywords: [
        'secreto de un solo uso',
        'mensaje de un solo uso',
        'compartir texto temporal',
        'nota que se autodestruye',
        'Burning after reading',
        'código corto',
      ],
    },
    'uuid-gen': {
      name: 'Generador de UUID',
      description: 'Genera UUID v4 por lotes en formato estándar, sin guiones o en mayúsculas.',
    },
    base64: {
      name: 'Codificador Base64',
      description: 'Codifica y decodifica texto en Base64, también con tildes, emojis y otros caracteres Unicode.',
    },
    'color-convert': {
      name: 'Conversor de colores',
      description: 'Convierte colores entre HEX, RGB y HSL con vista previa al instante.',
    },
    'word-counter': {
      name: 'Contador de palabras',
      description: 'Cuenta palabras, caracteres, oraciones y párrafos, y calcula el tiempo de lectura.',
    },
    timestamp: {
      name: 'Conversor de marcas de tiempo',
      description: 'Convierte marcas de tiempo Unix en fechas y viceversa, en segundos o milisegundos.',
    },
    'url-encode': {
      name: 'Codificador de URL',
      description: 'Codifica y decodifica los caracteres especiales de una URL.',
    },
    'html-escape': {
      name: 'Escape de HTML',
      description: 'Convierte caracteres especiales en entidades HTML y viceversa.',
    },
    'text-diff': {
      name: 'Comparador de textos',
      description: 'Compara dos textos y resalta lo que se ha añadido y lo que se ha eliminado.',
    },
    'case-convert': {
      name: 'Conversor de mayúsculas y minúsculas',
      description: 'Convierte texto entre camelCase, snake_case, kebab-case, PascalCase y otros estilos.',
    },
    'cron-gen': {
      name: 'Generador de expresiones cron',
      description: 'Crea expresiones cron con plantillas y explicaciones fáciles de entender.',
    },
    'qr-code': {
      name: 'Generador de códigos QR',
      description: 'Crea códigos QR a partir de un texto o una URL y guárdalos como PNG.',
    },
    'qr-reader': {
      name: 'Lector de códigos QR',
      description: 'Elige la imagen de un código QR y lee su texto o enlace en tu dispositivo.',
      keywords: ['lector de códigos QR', 'decodificador QR', 'escanear código QR', 'leer QR de una imagen'],
    },
    'optical-transfer': {
      name: 'Transferencia óptica de archivos',
      description: 'Pasa archivos sin conexión entre dos dispositivos con una secuencia de códigos QR.',
      keywords: [
        'transferir archivos sin conexión',
        'QR animado',
        'pasar archivos al móvil',
        'transferencia web de archivos',
        'enviar sin red',
      ],
    },
    'pdf-merge': {
      name: 'Unir PDF',
      description: 'Ordena varios PDF y únelos en un solo archivo en tu dispositivo.',
      keywords: ['unir PDF', 'combinar PDF', 'juntar PDF'],
    },
    'pdf-split': {
      name: 'Dividir PDF',
      description: 'Separa todas las páginas o extrae rangos de páginas y guárdalos en un ZIP.',
      keywords: ['dividir PDF', 'separar PDF', 'extraer páginas de un PDF'],
    },
    'image-privacy': {
      name: 'Ocultación de datos y collage de fotos',
      description: 'Tapa datos privados, añade un texto como marca de agua o une capturas en una sola imagen.',
      keywords: [
        'censurar',
        'privacidad',
        'ocultar',
        'marca de agua',
        'unir imágenes',
        'collage',
        'captura de pantalla',
      ],
    },
    'id-card-a4': {
      name: 'Documento de identidad en A4',
      description:
        'Alinea las dos caras de un documento, indica su uso en una marca de agua e imprímelo a tamaño real en un A4.',
      keywords: ['DNI o carné', 'identidad', 'A4', 'anverso y reverso', 'fotocopia', 'PDF', 'marca de agua'],
    },
    'image-to-pdf': {
      name: 'Imagen a PDF',
      description: 'Ordena imágenes JPG, PNG o WebP y conviértelas en un solo PDF.',
      keywords: ['imagen a PDF', 'JPG a PDF', 'PNG a PDF'],
    },
    'image-compress': {
      name: 'Compresor de imágenes',
      description: 'Reduce una foto al tamaño de archivo que necesites o elige tú la calidad.',
      keywords: ['comprimir foto', 'tamaño máximo', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: 'Cambiar el tamaño de una imagen',
      description: 'Cambia la anchura y la altura de una imagen y decide la proporción y el formato.',
      keywords: ['redimensionar imagen', 'cambiar tamaño de imagen', 'escalar foto'],
    },
    'image-crop': {
      name: 'Recortar imagen',
      description: 'Arrastra para recortar una imagen con las proporciones y los formatos más habituales.',
      keywords: ['recortar imagen', 'recortador de imágenes en línea', 'recortar foto'],
    },
    'markdown-preview': {
      name: 'Vista previa de Markdown',
      description: 'Escribe en Markdown y mira el resultado en HTML en tiempo real.',
    },
    'hash-gen': {
      name: 'Generador de hashes',
      description: 'Calcula los hashes SHA-1, SHA-256, SHA-384 y SHA-512 de un texto.',
    },
    'base-convert': {
      name: 'Conversor de bases numéricas',
      description: 'Convierte números entre binario, octal, decimal y hexadecimal.',
    },
    'unit-converter': {
      name: 'Conversor de unidades',
      description:
        'Convierte unidades cotidianas y técnicas, y calcula potencia, refrigeración y capacidad de centros de datos.',
      keywords: [
        'convertir unidades',
        'conversor de medidas',
        'calculadora de kVA',
        'tonelada de refrigeración',
        'calculadora de PUE',
      ],
    },
    'cn-convert': {
      name: 'Chino simplificado y tradicional',
      description: 'Convierte los caracteres chinos más comunes entre la forma simplificada y la tradicional.',
      keywords: ['conversor de chino', 'chino simplificado', 'chino tradicional', '繁简转换'],
    },
    'rmb-convert': {
      name: 'Importes en yuanes en caracteres chinos',
      description: 'Escribe un importe en yuanes con los numerales chinos formales de recibos y facturas.',
      keywords: ['RMB en caracteres formales', 'yuanes en letras', 'CNY', 'numerales financieros', '人民币大写'],
    },
    pinyin: {
      name: 'Chino a pinyin',
      description: 'Convierte caracteres chinos a pinyin con marcas de tono, con números de tono o sin tonos.',
      keywords: ['conversor de pinyin', 'Hanzi', 'mandarín', 'romanización', '汉字转拼音'],
    },
    relatives: {
      name: 'Términos de parentesco en chino',
      description: 'Indica un parentesco paso a paso y descubre cómo se llama a ese familiar en chino.',
      keywords: ['calculadora de parentesco', 'parientes en chino', 'tratamientos familiares', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'Decodificador JWT',
      description: 'Decodifica un token JWT para ver su cabecera, su carga útil y si ha caducado.',
    },
    'sql-format': {
      name: 'Formateador de SQL',
      description: 'Da formato a tus consultas SQL con el dialecto y la sangría que elijas.',
    },
    'image-format': {
      name: 'Conversor de formatos de imagen',
      description: 'Convierte imágenes entre PNG, JPEG y WebP al instante.',
    },
    'regex-test': {
      name: 'Probador de expresiones regulares',
      description: 'Prueba expresiones regulares con las coincidencias resaltadas en tiempo real.',
    },
    'json-to-ts': {
      name: 'De JSON a TypeScript',
      description: 'Convierte automáticamente objetos JSON en interfaces de TypeScript.',
    },
    'text-clean': {
      name: 'Limpiador de texto',
      description: 'Limpia un texto: elimina duplicados, ordena las líneas y quita los espacios sobrantes.',
    },
    'unicode-convert': {
      name: 'Conversor de Unicode',
      description: 'Convierte texto al formato Unicode \\uXXXX y viceversa.',
    },
    'utf8-encode': {
      name: 'Codificador UTF-8',
      description: 'Convierte texto en bytes UTF-8 en hexadecimal y viceversa.',
    },
    'hex-encode': {
      name: 'Codificador hexadecimal',
      description: 'Convierte texto a hexadecimal y viceversa.',
    },
    'escape-encode': {
      name: 'Codificador de secuencias de escape',
      description: 'Codifica y decodifica caracteres especiales como lo hacen escape y unescape en JavaScript.',
    },
    'js-formatter': {
      name: 'Formateador de JS/HTML',
      description: 'Formatea o minifica código JavaScript y HTML al instante.',
    },
    'css-formatter': {
      name: 'Formateador de CSS',
      description: 'Formatea código CSS con la sangría adecuada o minifícalo.',
    },
    'json-escape': {
      name: 'Escape y minificación de JSON',
      description: 'Escapa cadenas JSON, deshaz el escape o minifica el JSON.',
    },
    'morse-code': {
      name: 'Código morse',
      description: 'Convierte texto a código morse y viceversa, y escucha cómo suena.',
    },
    'xml-json': {
      name: 'Conversor de XML y JSON',
      description: 'Convierte XML a JSON y viceversa, atributos incluidos.',
    },
  },
} satisfies Texts;
