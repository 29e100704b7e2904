/*
 * Gives the Spanish words for the search, in the same two parts as the other languages: fillers
 * shared by all tools, and a string for each slug. It is data without logic, read by slug through
 * searchWordsOf, so the order of the entries has no effect on what a lookup returns. The entries
 * are not translations of the English ones word for word; each lists what a Spanish speaker might
 * type, and may be longer or shorter than its counterpart. What must agree between languages is
 * the set of slugs, which the imported type checks.
 */
import type {Texts} from './en.ts';

/**
 * Take "cómo puedo juntar dos fotos": "cómo", "puedo" and "dos" are fillers, so "juntar" and
 * "fotos" decide. The pdf-merge entry has "juntar" but not "fotos", image-to-pdf has "fotos" but
 * not "juntar", and image-privacy has both, so it covers the query. A word may stand both in the
 * fillers and under a tool, as "ver" does for json-formatter; the joined text then holds it twice,
 * which adds no new word to match. Where Spanish changes the word itself, the forms are listed
 * side by side, as with "pesa", "pesado", "pesada" and "pesan" under image-compress.
 */
export default {
  fillers:
    'cómo puedo hacer un una unos el la los las lo mi mis de del al a en con sin para por y o que es este esta quiero crear poner gratis online línea aplicación herramienta nuevo nueva dos varios varias más se fácil rápido rápidamente simple todo todos toda todas sitio programa generador editor ayuda necesito debo hay cuál dónde cuándo qué quién no muy demasiado bien mejor menos también mismo otra otro cosa cosas internet correo email instagram whatsapp entre hacia su sus nos yo tú después antes solo sólo desde estos esa ese eso ser soy está están tener tengo tiene ha he usar descargar abrir ver dar buscar encontrar móvil teléfono celular como aquí ahora hoy alguien gente amigo amigos trabajo colegio escuela oficina poco mucho mucha buena bueno mejores nuevas le les vez quisiera necesita puede',
  tools: {
    'json-formatter':
      'ver visor leer ordenar bonito comprobar indentar archivo código embellecer abrir editor error corregir reparar validar árbol estructura api excel tabla limpiar formatear',
    'password-gen':
      'clave fuerte cuenta pin crear contraseña segura difícil adivinar aleatoria azar idea wifi generar única números letras complicada cambiar',
    '2fa-authenticator':
      'doble pasos verificación autenticación seguridad inicio sesión acceso dígitos aplicación 2fa factor factores autenticador sms google cuenta código 6 segundo verificar dos entrar acceder',
    'vok-qr':
      'secreto privado cifrado encriptado texto autodestructivo desaparece mensaje secreta carta amor esconder ocultar código confidencial enviar mandar leer una vez',
    'burn-after-reading':
      'enviar contraseña clave segura privado confidencial encriptado autodestructivo desaparece mensaje nota secreta mandar borra autodestruye temporal caduca tarjeta banco datos compartir leer una vez borrar elimina solo destruye enlace usuario',
    'uuid-gen': 'guid identificador único aleatorio número serie azar base datos clave',
    base64:
      'descifrar convertir imagen decodificar codificar texto cadena foto archivo traducir desencriptar encriptar',
    'color-convert':
      'código paleta css cuentagotas convertir colores hexadecimal encontrar nombre qué tono html web selector',
    'word-counter':
      'cuántas número letras longitud texto ensayo líneas contar contador palabras caracteres espacios redacción trabajo carta cv tuit discurso minutos páginas tamaño largo extensión tesis mide medir mi',
    timestamp: 'epoch convertir zona horaria fecha hora segundos 1970 día ahora unix pasar',
    'url-encode':
      'enlace dirección web porcentaje espacio acentos decodificar roto caracteres hipervínculo arreglar %20',
    'html-escape': 'acentos etiquetas decodificar caracteres especiales entidades símbolos comillas &amp; codificar',
    'text-diff':
      'diferencias entre documentos archivos versiones comparar comparación diferencia cambios contratos listas plagio código errores excel word iguales encontrar cambiado textos son idénticos',
    'case-convert':
      'letras título pasar cambiar mayúsculas minúsculas mayúscula minúscula primera poner todo convertir frase nombres bloqueo',
    'cron-gen':
      'crontab tarea programada automática horario diaria todos los días linux tareas programadas programar repetir cada semana mes hora minuto script servidor recordatorio',
    'qr-code':
      'hacer wifi enlace web barras tarjeta visita compartir contraseña wi-fi página menú restaurante cartel contacto número teléfono evento código imprimir generar pegatina instagram',
    'qr-reader':
      'descifrar barras foto captura cámara escanear leer código lector galería imagen abrir contenido móvil dice guardado pantalla',
    'optical-transfer':
      'mandar compartir fotos vídeos documentos ordenador pc tableta internet wifi cable teléfono enviar pasar transferir archivos móvil otro sin conexión bluetooth usb avión android iphone música recibir grande copiar mover datos portátil imágenes entre airdrop sacar recuperar',
    'pdf-merge':
      'fusionar pegar agrupar documentos páginas añadir uno juntar unir combinar poner juntos varios escaneos contrato adjuntar orden reordenar mezclar en solo archivos',
    'pdf-split':
      'cortar partir eliminar borrar quitar sacar documento una sola separar dividir extraer página páginas primera última conservar partes trozos mitad acortar quedarme',
    'image-privacy':
      'difuminar borroso desenfocar cara rostro esconder pixelar tachar matrícula juntar lado pegar logo montaje conversación ocultar tapar censurar nombre dirección número gps ubicación localización metadatos exif lugar quitar datos copyright firma antes después mosaico dos fotos niño niños fondo texto escribir poner encima emoji flecha fecha captura larga borrar pixelado anónimo unir agua',
    'id-card-a4':
      'conducir pasaporte tarjeta sanitaria escanear dni copia fotocopia carnet carné identidad dos caras ambos lados delante detrás imprimir cédula nie residencia estudiante crédito seguro misma hoja permiso licencia documento',
    'image-to-pdf':
      'fotos escanear documento convertir pasar jpeg captura guardar factura recibo ticket deberes apuntes contrato carta álbum imagen hacer papel documentos varias un solo jpg',
    'image-compress':
      'reducir peso más pequeña ligera pesa demasiado grande correo jpg bajar calidad achicar comprimir tamaño foto fotos imagen imágenes enviar kb mb límite pesado pesada pesan mucho máximo adjunto web formulario espacio almacenamiento optimizar disminuir menos ocupa aligerar',
    'image-resize':
      'agrandar ampliar reducir dimensiones píxeles resolución más grande pequeña cambiar tamaño redimensionar ancho alto px fondo pantalla miniatura estirar hd 4k carnet perfil banner icono imprimir mitad escalar medidas modificar',
    'image-crop':
      'perfil bordes carnet redonda recortar cortar cuadrada cuadrado círculo parte trozo cara retrato vertical horizontal quitar eliminar seleccionar zona borde foto',
    'markdown-preview':
      'archivo md abrir ver leer readme editor visualizar texto documento github escribir notas convertir',
    'hash-gen':
      'suma verificación huella checksum cifrar comprobar integridad md5 contraseña archivo comparar descarga mismo encriptar sha1',
    'base-convert': 'bits convertir binario decimal hexadecimal sistema numérico ceros unos ordenador número pasar',
    'unit-converter':
      'convertir conversión conversor calcular calculadora cálculo cuánto cuántos medida tamaño simulador precio coste costo cuesta valor igual equivale tabla fórmula resultado matemáticas unidades estimar pasar a es son',
    'cn-convert':
      'taiwán hong kong traducir chino simplificado tradicional caracteres idioma texto escritura traducción',
    'rmb-convert': 'dinero cheque chino cantidad importe letras yuan escribir factura números precio',
    pinyin: 'pronunciación leer chino pronunciar caracteres aprender nombre decir sonido traducir',
    relatives:
      'tío tía primo abuelo chino familia abuela cuñado hermana hermano madre padre prima sobrino hijo hija marido esposa cómo decir llamar',
    'jwt-decode': 'leer descifrar inicio sesión decodificar token caducado verificar abrir web ver',
    'sql-format':
      'base datos ordenar legible indentar código consulta embellecer formatear mysql limpiar alinear bonito',
    'image-format':
      'foto jpg cambiar pasar convertir extensión archivo guardar heic heif iphone imagen imágenes png webp gif bmp tipo fotos transparente formato',
    'regex-test': 'regexp patrón buscar reemplazar comprobar expresión regular probar correo teléfono validar texto',
    'json-to-ts': 'tipos generar definición esquema ts typescript interfaz código api clase',
    'text-clean':
      'repetidas vacías alfabético lista saltos quitar eliminar borrar duplicados duplicadas líneas espacios ordenar nombres correos palabras copiar pegar limpiar texto invertir a-z excel columna dobles alfabéticamente orden',
    'unicode-convert': 'emoji carácter código acentos decodificar símbolo especial letras emojis raro ascii',
    'utf8-encode':
      'acentos caracteres raros binario decodificar codificación acento texto ilegible arreglar tildes utf8',
    'hex-encode': 'ascii cadena decodificar texto hexadecimal convertir letras traducir',
    'escape-encode': 'porcentaje cadena codificar javascript caracteres decodificar',
    'js-formatter':
      'ordenar legible indentar comprimir embellecer web javascript html código minificar fuente página limpiar reducir formatear una línea',
    'css-formatter':
      'hoja estilos ordenar legible indentar comprimir embellecer minificar reducir limpiar formatear web',
    'json-escape': 'comprimir una línea comillas compactar minificar reducir espacios quitar eliminar',
    'morse-code':
      'traductor alfabeto señal descifrar clave sos aprender luz sonido punto puntos rayas secreto mensaje radio escribir hola traducir',
    'xml-json': 'convertir archivo pasar abrir leer transformar datos rss',
  },
} satisfies Texts;
