/*
 * Supplies the Spanish wording of the three information pages, together with a label for going
 * back and one for the breadcrumbs. The default export is a constant object; a page picks one of
 * its InfoText entries and hands it on whole, as the privacy page does. Its shape comes from Texts
 * in en.ts, imported as a type only, so the import is erased before the code runs and does not
 * pull in the English strings. Nothing here falls back to English: each key of Texts must be
 * present in this object, or type checking fails.
 */
import type {Texts} from './en.ts';

/**
 * The reader is addressed as tú throughout (Conoce, tu dispositivo, Cumple la ley), and new
 * sentences need the same form. Recurring terms keep one wording: enlace de un solo uso for the
 * one-time link, código de recogida for the pickup code, cifrar and descifrar for encrypting and
 * decrypting. The pickup code comes up twice in the section on links, first as the source of the
 * lookup identifier and then as something that opens the message; two names would look like two
 * codes. The date in terms.intro is written out in Spanish form, so it has to be changed along
 * with the other languages.
 */
export default {
  back: 'Volver a Ajustes',
  breadcrumbs: 'Ruta de navegación',
  about: {
    title: 'Acerca de Quorvane',
    description: 'Conoce Quorvane, sus principios de privacidad y cómo se mantiene al día.',
    intro: 'Quorvane es una caja de herramientas que funciona en tu dispositivo y no necesita cuenta.',
    sections: [
      {
        heading: 'Qué ofrece',
        body: 'Herramientas para texto, desarrollo, imágenes, archivos PDF, cálculos y códigos QR. Una vez instalada la app, sus funciones principales no necesitan conexión.',
      },
      {
        heading: 'Principios del producto',
        body: [
          'Con las herramientas sin conexión, los datos que introduces y los resultados se quedan en tu dispositivo.',
          'Cuando creas un enlace de un solo uso, el mensaje se cifra en tu dispositivo antes de enviarse al servicio.',
          'Sin anuncios, sin analíticas y sin servicios de IA.',
          'Sin cuenta y sin suscripción.',
        ],
      },
      {
        heading: 'Mantenimiento',
        body: 'La app se actualiza para que siga siendo segura, compatible y precisa. Las actualizaciones te llegan a través de la tienda de aplicaciones o como paquete de instalación.',
      },
    ],
  },
  privacy: {
    title: 'Privacidad',
    description: 'Consulta cómo trata Quorvane los datos en tu dispositivo.',
    intro:
      'Esta información se refiere a la app Quorvane. El apartado sobre los enlaces de un solo uso se aplica únicamente a las versiones que incluyen esa función.',
    sections: [
      {
        heading: 'Procesamiento local',
        body: [
          'Las herramientas sin conexión procesan en tu dispositivo los datos que introduces, tus archivos y los resultados.',
          'La app no tiene cuentas, anuncios ni analíticas de uso, y no envía solicitudes a servicios de IA.',
        ],
      },
      {
        heading: 'Enlaces de un solo uso',
        body: [
          'La app cifra el mensaje en tu dispositivo y después envía a nuestro servicio web el mensaje cifrado y un identificador de búsqueda derivado del código de recogida.',
          'El servicio conserva ambos durante 5 minutos como máximo y elimina el registro en cuanto se recoge el mensaje. Utiliza las direcciones IP para limitar la frecuencia con la que se crean enlaces.',
          'El navegador del destinatario descifra el mensaje en su dispositivo. Cualquiera que tenga el enlace o el código de recogida puede abrir el mensaje.',
        ],
      },
      {
        heading: 'Imágenes compartidas con Quorvane',
        body: 'Cuando compartes imágenes desde la galería o el gestor de archivos, la herramienta lee en tu dispositivo las que has elegido y las convierte, por ejemplo, en una foto comprimida o en un PDF. Después puedes guardar el resultado o enviarlo a otra app con el menú de compartir del sistema.',
      },
      {
        heading: 'Vok QR',
        body: [
          'En un navegador, las claves se quedan en su almacén local de claves. En iOS, la clave de un solo uso está protegida por el Secure Enclave o, si no está disponible, por una entrada del llavero exclusiva de ese dispositivo. En Android, las claves de un solo uso están protegidas por Android Keystore.',
          'Los mensajes se cifran y se descifran en el dispositivo. Una vez verificado un mensaje, su clave privada se elimina antes de mostrarlo.',
          'Las versiones para la web, iOS y Android usan el mismo protocolo QR y son compatibles entre sí. Las imágenes QR que guardas o compartes pasan a la función del sistema que elijas.',
        ],
      },
      {
        heading: 'Eliminación de datos',
        body: 'Al desinstalar la app se eliminan sus datos locales y sus claves de Android Keystore; al borrar los datos del sitio web se eliminan las claves guardadas en el navegador. En iOS, una instalación nueva elimina, al abrirse por primera vez, las entradas de Vok que queden en el llavero. iOS solo avisa de una captura de pantalla cuando ya se ha hecho, mientras que Android bloquea las capturas del sistema y la visualización en pantallas no seguras. Ninguna plataforma puede impedir que otro dispositivo fotografíe la pantalla.',
      },
    ],
  },
  terms: {
    title: 'Condiciones de uso',
    description: 'Límites de uso y advertencias de seguridad de Quorvane.',
    intro: 'Lee estas condiciones antes de usar Quorvane. Última actualización: 16 de julio de 2026.',
    sections: [
      {
        heading: 'Comprueba los resultados',
        body: 'Revisa por tu cuenta las decisiones importantes, el código de producción, los ajustes de seguridad, los documentos oficiales y los cálculos financieros.',
      },
      {
        heading: 'Uso conforme a la ley',
        body: [
          'Cumple la ley. Eres responsable de lo que introduces y de los resultados.',
          'No uses la app para procesar ni difundir contenido que no tengas derecho a utilizar.',
        ],
      },
      {
        heading: 'Datos sensibles',
        body: 'Vok QR dificulta que un mensaje se lea más de una vez. No es un sistema gestionado para compartir secretos y no puede impedir que se hagan capturas o fotos de la pantalla.',
      },
      {
        heading: 'Datos locales',
        body: 'Las claves locales y los mensajes sin leer no se pueden recuperar si desinstalas la app, borras sus datos o pierdes el dispositivo.',
      },
    ],
  },
} satisfies Texts;
