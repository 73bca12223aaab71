/*
 * Produces the Spanish wording of the charter from the same Facts fields as the English builder,
 * with the same seven sections and the same subsection numbers. The facts are destructured once,
 * then interpolated wherever the text names the site, the company or an address, and the section
 * and titled helpers give the result its structure. The languages are matched only by position and
 * by the numbers typed in the headings. A paragraph added or removed here therefore needs the same
 * change in the other builders, or their numbering drifts apart without any compile error.
 */
import type { Facts } from '../facts';
import { section, titled } from '../writing';

/**
 * The password advice in section 6 carries a worked example that must agree with its own rule: the
 * first letter of each word, with figures and punctuation kept. Mis, 2, hermanas, toman, té, a,
 * las, 5, en, casa and the final sign give M, 2, h, t, t, a, l, 5, e, c and !, which is 11
 * characters of four kinds, above the stated minimum of eight. Rewording the sentence means
 * deriving the result again. Cookie names such as session and remember stay untranslated because
 * they are identifiers, while their descriptions and lifetimes are in Spanish. The country after
 * postalAddress is translated too, so it belongs in this text.
 */
export const spanishCharter = ({
  site,
  domain,
  webHost,
  privacyEmail,
  postalAddress,
  operator: { company },
  cardProvider,
  cookieDomains,
}: Facts) => [
  section(
    '1. Los datos que usted facilita y los que recogemos',
    titled(
      `1.1 Al crear su cuenta en ${site}, usted facilita los datos necesarios para abrirla, que se conservan tres años desde su última conexión:`,
      'Sexo Fecha de nacimiento Dirección de correo País Código postal',
    ),
    titled(
      '1.2 Al editar su perfil y navegar, recogemos estas respuestas opcionales y estos rastros, que se conservan 18 meses desde su última conexión:',
      'Carácter Aspecto Estilo de vida Profesión Hijos Aficiones Foto Direcciones IP utilizadas al navegar',
    ),
    titled(
      '1.3 Al registrarse o editar su perfil, puede facilitar datos sensibles, que se conservan 18 meses desde su última conexión:',
      `Origen Creencia religiosa Práctica religiosa Estos datos solo se tratan con el consentimiento explícito que usted da al registrarse, y cada formulario que los pide repite este aviso. Puede retirar su consentimiento en cualquier momento escribiendo a ${privacyEmail}.`,
    ),
    titled(
      '1.4 Recogemos datos de conexión con fines estadísticos y los conservamos tres años.',
      'Son las fechas y horas de sus visitas, las páginas vistas y el tipo de dispositivo. La ubicación deducida de su dirección IP solo sirve durante el registro y no se guarda.',
    ),
    titled(
      '1.5 Si se suscribe, conservamos estos datos diez años para cumplir nuestras obligaciones contables:',
      'Facturas Importes de las transacciones Fechas y horas de las transacciones',
    ),
    titled(
      '1.6 Si se suscribe, conservamos tres años las seis primeras y las cuatro últimas cifras y la fecha de caducidad de su tarjeta, solo con fines de identificación.',
      `El número de su tarjeta y el código de seguridad van directamente a nuestro proveedor de pagos, ${cardProvider.name}. Solo nos llega una huella de la tarjeta. Se conserva un año desde su primera recogida, más el tiempo que su suscripción esté activa. Puede oponerse en el apartado de suscripción de su cuenta o poniéndose en contacto con nosotros.`,
    ),
  ),
  section(
    '2. Para qué sirven los datos',
    `Sus datos sirven para darle acceso a ${site} y ponerle en contacto con otros miembros, dentro y fuera de la Unión Europea. También sirven para gestionar nuestra relación comercial y darle a conocer nuestras ofertas, elaborar estadísticas comerciales y mejorar el servicio. Los datos sobre su origen y su religión no se usan ni para las estadísticas ni para mejorar el servicio.`,
  ),
  section(
    '3. Quién recibe los datos',
    `Reciben sus datos ${site} y los demás miembros, que pueden vivir fuera de la Unión Europea y a quienes nunca se comunica su dirección de correo. También los recibe el proveedor al que ${company} confía la moderación y la atención al cliente. Usted consiente estas transferencias al registrarse. El proveedor está sujeto a un contrato que le impone confidencialidad y seguridad y, fuera de la Unión Europea, a las cláusulas tipo de la Comisión Europea.`,
  ),
  section(
    '4. El responsable del tratamiento',
    `El responsable del tratamiento de sus datos es ${company}, ${postalAddress}, Francia.`,
  ),
  section(
    '5. Sus derechos',
    `Conforme a la ley francesa de protección de datos, usted tiene derecho a oponerse al tratamiento de sus datos, a acceder a ellos, a rectificarlos y a que se supriman. Para ejercerlos, envíe un correo a ${privacyEmail} o una carta a ${company}, ${postalAddress}, Francia, con un justificante de identidad. Su solicitud se atiende en un plazo de 60 días.`,
  ),
  section(
    '6. La seguridad de su contraseña',
    'Guardamos las contraseñas con todo cuidado, pero la seguridad de su cuenta depende también de la que usted elija. Una contraseña robusta es larga, de al menos ocho caracteres y mejor de doce. Combina al menos tres tipos de caracteres entre mayúsculas, minúsculas, cifras y signos. No tiene relación con usted, como su nombre o su fecha de nacimiento, y no se usa en ningún otro sitio. Para recordarla, piense en una frase y quédese con la inicial de cada palabra, sus cifras y su puntuación. Por ejemplo, «Mis 2 hermanas toman té a las 5 en casa!» da «M2httal5ec!».',
  ),
  section(
    '7. Cookies',
    titled(
      '7.1. ¿Qué es una cookie?',
      `Una cookie es un pequeño archivo de texto que se guarda en su dispositivo cuando visita ${webHost}. Permite al sitio reconocer su navegador de una página o visita a otra. No le identifica personalmente.`,
    ),
    titled(
      '7.2. ¿Cuánto tiempo se conserva una cookie?',
      'Una cookie permanece en su dispositivo 13 meses como máximo. Después se le pide de nuevo su consentimiento.',
    ),
    titled('7.3. ¿Qué cookies se instalan?', {
      kind: 'entries',
      entries: [
        {
          subTitle: `7.3.1. Las cookies de ${site}`,
          subContent: `Dominio Nombre Función y datos recogidos Duración ${domain} session Mantiene su conexión, con un número de sesión Hasta cerrar el navegador ${domain} remember Reconoce su dispositivo, con una clave aleatoria 60 días ${domain} language Recuerda el idioma elegido 12 meses ${domain} consent Recuerda sus decisiones sobre las cookies 6 meses ${domain} security Protege los formularios contra la falsificación, con una clave aleatoria Hasta cerrar el navegador`,
        },
        {
          subTitle: '7.3.2. Las cookies de servicios externos',
          subContent: `Dominio Nombre Función y datos recogidos Duración Consentimiento ${cookieDomains.signIn} login Le conecta mediante una cuenta social, con su identificador 3 meses ${cookieDomains.audience} visitor Mide la audiencia, con las páginas vistas 13 meses Se pide consentimiento ${cookieDomains.ads} campaign Mide la publicidad, con el anuncio que le trajo 3 meses Se pide consentimiento`,
        },
      ],
    }),
    titled(
      '7.4. ¿Cómo rechazar las cookies?',
      'Puede rechazar o borrar las cookies en los ajustes de privacidad de su navegador: Chrome Firefox Safari Edge. También puede activar su opción de no rastreo. Si rechaza las cookies que el sitio necesita, es posible que no pueda conectarse.',
    ),
  ),
];
