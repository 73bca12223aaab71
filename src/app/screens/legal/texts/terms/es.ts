/*
 * Produces the Spanish terms of use, article for article the counterpart of the English ones: the
 * same twenty sections, the same clauses and the same facts inserted in the same articles. Nothing
 * in the code ties the two texts together, so a rule changed in one language has to be carried
 * over to the other by hand. References between articles are written out in the sentences too, and
 * remain right only while both languages share one numbering. Control is simple: the caller passes
 * the facts and receives a newly built list, with nothing kept between calls.
 */
import type { Facts } from '../facts';
import { section, titled } from '../writing';

/**
 * Completes the sentence `Los Servicios gratuitos son:` in 6.1 and closes the longer list of 6.2.
 * Both templates supply the final point, so the text ends bare, on `atención al cliente`. The
 * opening words `Plan Básico` are masculine, while the articles speak of the `Suscripción Básica`;
 * a search for one form does not find the other when the plan is renamed. `Miembro` and `Perfil
 * personal` are written as article 3 defines them, whereas `perfil` in lower case means a profile
 * in the ordinary sense. Compare the ten entries with the English list after any change, as no
 * type checks that they match.
 */
const FREE_PLAN =
  'Plan Básico Creación de un Perfil personal Fotos, difuminadas si el Miembro lo desea Consulta de los perfiles recomendados Búsqueda por edad y país Recepción de invitaciones Envío de un número limitado de invitaciones Bloqueo y denuncia de un Miembro Un perfil sugerido al día Designación de un acompañante Acceso a la atención al cliente';

/**
 * Used once, in 6.2, ahead of the free list: `… Fotos efímeras Búsquedas guardadas Plan Básico
 * Creación de un Perfil personal …`. The template provides the space between the two lists and the
 * point after the second, so neither belongs in this string. The order matters to the reader,
 * because each plan's name acts as the heading of what follows it; with the constants swapped, the
 * paid features would come last under their own name. An entry added here needs its equivalent at
 * the same place in the English list, which has ten entries as well.
 */
const PREMIUM_PLAN =
  'Plan Premium Invitaciones ilimitadas Mensaje personal con una invitación Mensajes ilimitados Mensajes de voz Llamadas de audio con el acuerdo de ambos Miembros Filtros de búsqueda avanzados Lista de visitantes del perfil Confirmaciones de lectura Fotos efímeras Búsquedas guardadas';

/**
 * Asks for the same facts as `englishTerms`, so a caller can pass either function the same object.
 * `company` opens many sentences and must therefore be stored with its capital; `site` follows
 * `en` or `de` without an article, so a name that needs one would not fit. The address for
 * messages appears in 6.1, 9.4 and 15. Periods are written in words and repeated: catorce días
 * twice in article 10, 24 horas in 9.2 and 9.4. The passages between « and » in 9.3 and 9.4 are
 * translated quotations, not wording to adjust when the service's own rules change.
 */
export const spanishTerms = ({
  site,
  webHost,
  contactEmail,
  operator: { company },
  host,
  bank,
  cardProvider,
}: Facts) => [
  section(
    '1. Información legal',
    `El Sitio ${site}, accesible en ${webHost}, y los Servicios son editados y explotados por ${company} (para ver sus datos completos, haga clic aquí). Están alojados por ${host.company} (para ver sus datos, haga clic aquí). La atención al cliente responde a cualquier pregunta sobre los Servicios. Para escribirle mediante el formulario de contacto, haga clic aquí.`,
  ),
  section(
    '2. Objeto',
    `Estas condiciones fijan las reglas de uso de ${site}, un servicio en línea que pone en contacto a personas solteras que desean casarse. Está reservado a un uso privado y no comercial. Los Servicios son gratuitos o de pago, y todos son gratuitos para las mujeres. Solo están abiertos a mayores de edad. Es Miembro quien utiliza el sitio o la aplicación ${site} con una cuenta y una Suscripción Básica o Premium. ${company} no es una agencia matrimonial ni organiza encuentros.`,
  ),
  section(
    '3. Definiciones',
    `Suscripción: el contrato que da acceso a los Servicios. Suscripción Básica: la Suscripción gratuita, sin límite de tiempo, a los Servicios del artículo 6.1. Suscripción Premium: la Suscripción de pago, por uno, tres o seis meses, a los Servicios del artículo 6.2. Carta de privacidad: el documento que describe el tratamiento de los Datos personales; para leerlo, haga clic aquí. Contenido: todo texto, foto, sonido o mensaje que un Miembro publica o envía mediante los Servicios. Datos personales: toda información que identifica a un Miembro, directamente o no. Elementos de identificación: el usuario o la dirección de correo, y la contraseña, con los que el Miembro se conecta. Formulario de desistimiento: el modelo para ejercer el derecho de desistimiento; para obtenerlo, haga clic aquí. Sitio: el sitio web ${webHost}, su versión móvil y la aplicación. Miembro: toda persona física mayor de edad que ha creado un Perfil personal. Perfil personal: el espacio donde el Miembro se presenta y gestiona su cuenta. Servicios: todas las funciones, gratuitas o de pago, que ${site} ofrece a los Miembros y que describe el artículo 6.`,
  ),
  section(
    '4. Ámbito, aceptación y modificación',
    `Crear un Perfil personal en ${site} o contratar una Suscripción supone aceptar estas condiciones y la Carta de privacidad. ${company} puede modificarlas, en cuyo caso informa a los Miembros. Se aplican las condiciones vigentes al crear el Perfil personal y, tras una modificación, las vigentes al utilizar cada Servicio. El Miembro que no acepte una modificación puede eliminar su cuenta en cualquier momento.`,
  ),
  section(
    `5. Registro y Perfil personal en ${site}`,
    titled(
      `5.1. Registro en ${site}`,
      `Para registrarse en ${site} hay que tener al menos 18 años y rellenar todos los campos obligatorios. El Miembro facilita datos veraces y actuales y una dirección de correo válida y propia, y los mantiene al día. Sus fotos deben mostrarle. ${company} puede comprobar estos datos y, si son falsos, suspender el acceso a los Servicios o ponerle fin. Tras dos años sin conexión, ${company} puede desactivar el Perfil personal. Si el Miembro fallece, el Perfil personal se desactiva previa presentación de un justificante.`,
    ),
    titled(
      '5.2. Elementos de identificación',
      `Los Elementos de identificación son personales y confidenciales. Todo uso de ${site} hecho con ellos se considera realizado por el Miembro. En caso de pérdida o robo, el Miembro avisa sin demora a ${company}, que le envía un correo para renovarlos. El acceso puede suspenderse si se sospecha un uso fraudulento o si el seudónimo elegido es inapropiado.`,
    ),
  ),
  section(
    '6. Los Servicios',
    titled(
      '6.1. Servicios gratuitos de la Suscripción Básica',
      `Todo Miembro de ${site} dispone de los Servicios gratuitos mientras exista su Perfil personal. Puede marcharse en cualquier momento y pedir su eliminación escribiendo a ${contactEmail}. Los Servicios gratuitos son: ${FREE_PLAN}.`,
    ),
    titled(
      '6.2. Servicios de pago de las Suscripciones Premium',
      `El Miembro que contrata una Suscripción Premium en ${site} accede a estos Servicios: ${PREMIUM_PLAN} ${FREE_PLAN}. Están disponibles mientras dure la fórmula elegida entre las tres del artículo 9.1.`,
    ),
  ),
  section(
    `7. Compromisos del Miembro en ${site}`,
    titled(
      '7.1. Obligaciones',
      `El Miembro de ${site} se compromete a ser sincero, cortés y discreto, y a cumplir la ley. Tiene prohibido: enviar mensajes comerciales no solicitados; recopilar datos por medios automatizados; difundir virus u otro código malicioso; usar el Perfil personal de otro Miembro; acosar, amenazar o intimidar; publicar Contenido de odio o discriminatorio; publicar Contenido violento o que incite a la violencia; publicar Contenido sexualmente explícito; dar datos falsos o suplantar una identidad; crear más de un Perfil personal; hacer un uso comercial de los Servicios; pedir dinero a otro Miembro; ceder sus Elementos de identificación; publicar la imagen o los datos de otra persona sin su permiso; eludir los límites o las protecciones de los Servicios; incitar a un Miembro a incumplir estas condiciones; vulnerar los derechos de terceros. En caso de incumplimiento, ${company} puede retirar el Contenido ilícito y suspender o suprimir el acceso del Miembro, sin indemnización, según los artículos 11 y 14. Se le informa por correo electrónico.`,
    ),
    titled(
      '7.2. Contenidos y difusión',
      'Lo que el Miembro ha publicado en conversaciones comunes o enviado a otros Miembros subsiste tras la eliminación de su Perfil personal, sin vínculo con él y sin que sus interlocutores puedan seguir viéndolo. Un Contenido eliminado puede permanecer un tiempo en las copias de seguridad, fuera del alcance de los demás Miembros. Las fotos y los textos de presentación pueden ser revisados, antes o después de publicarse, por herramientas automáticas y por el equipo de moderación. Todo Miembro puede denunciar un Contenido o una conducta desde el perfil o la conversación. Si se rechaza o retira un Contenido, su autor puede pedir a la atención al cliente que una persona revise la decisión.',
    ),
  ),
  section(
    '8. Precios y pago',
    titled(
      '8.1. Precios',
      `Los precios de ${site} se indican en euros, con todos los impuestos incluidos. Los gastos de conexión corren a cargo del Miembro. Un cambio de precio se aplica a partir de la siguiente renovación y se anuncia quince días antes con un mensaje en el espacio del Miembro.`,
    ),
    titled(
      `8.2. Pago en ${site}`,
      `Las compras en ${site} se pagan con tarjeta. En la web, el pago sigue el proceso seguro de ${cardProvider.name}, descrito en ${cardProvider.url}. En la aplicación, pasa por la cuenta del Miembro en la tienda de aplicaciones. ${bank} registra el primer pago y asigna un número de abonado, que sirve para la orden de pago de cada renovación y para identificar al Miembro. De la tarjeta, ${company} solo conserva las seis primeras y las cuatro últimas cifras y la fecha de caducidad, con fines de identificación, durante tres años desde la última conexión. El número completo y el código de seguridad no se conservan nunca. La política de privacidad está disponible aquí.`,
    ),
  ),
  section(
    '9. Duración, renovación y fin de las Suscripciones',
    titled(
      '9.1. Contratación',
      `Para contratar una Suscripción Premium en ${site}, el Miembro elige una fórmula mensual, trimestral o semestral, acepta estas condiciones e introduce después los datos de su tarjeta. El correo electrónico es el único canal entre ${company} y el Miembro. La Suscripción es de uso personal. Tras un incidente de pago puede denegarse una nueva Suscripción. El Miembro recibe un correo de confirmación, que debe conservar.`,
    ),
    titled(
      '9.2. Duración',
      `Las fórmulas duran uno, tres o seis meses. La Suscripción se mantiene hasta su vencimiento: lo pagado no se reembolsa en caso de baja anticipada. Se renueva automáticamente por la misma duración, salvo baja como mínimo 24 horas antes del vencimiento, desde la página de suscripción del espacio del Miembro en ${site}.`,
    ),
    // For the operator's lawyer: check the quotations of 9.3 and 9.4 against the code in force.
    titled(
      '9.3. Renovación tácita',
      'El artículo L. 215-1 del Código de Consumo francés dispone, en traducción: «En los contratos de prestación de servicios de duración determinada con cláusula de renovación tácita, el prestador informará al consumidor por escrito, mediante carta o correo electrónico específicos, como pronto tres meses y como tarde un mes antes del fin del periodo en que puede rechazarse la renovación, de la posibilidad de no renovar el contrato. […] Cuando no se le haya enviado esta información conforme al primer párrafo, el consumidor podrá poner fin al contrato gratuitamente en cualquier momento a partir de la fecha de renovación».',
    ),
    titled(
      '9.4. Renovación',
      `La Suscripción Premium se renueva por el mismo periodo y al mismo precio, salvo que el Miembro se oponga con un correo enviado a ${contactEmail} como mínimo 24 horas antes del vencimiento. ${company} le informa por correo de la posibilidad de no renovar, como prevé el artículo 9.3. Según el artículo L. 215-1 del Código de Consumo francés, «los anticipos pagados tras la última fecha de renovación […] se reembolsarán en tal caso en un plazo de treinta días desde la resolución, deducidas las sumas correspondientes a la ejecución del contrato hasta entonces». Según su artículo L. 241-3, «cuando el prestador no haya efectuado el reembolso en las condiciones del artículo L. 215-1, las sumas debidas devengarán intereses al tipo legal».`,
    ),
  ),
  section(
    '10. Derecho de desistimiento',
    `El Miembro dispone de catorce días desde la contratación en ${site} para desistir, sin justificación, enviando a la atención al cliente el Formulario de desistimiento o cualquier declaración inequívoca. El reembolso se efectúa en catorce días, por el medio de pago utilizado. Si pidió que los Servicios comenzaran de inmediato, debe abonar la parte ya prestada.`,
    titled(
      'Compras realizadas en el App Store de Apple',
      'Estas compras las factura Apple. Las solicitudes de desistimiento y de reembolso se dirigen directamente a Apple y se rigen por sus condiciones.',
    ),
  ),
  section(
    '11. Suspensión y eliminación de la cuenta',
    `El Miembro puede suspender su cuenta en los ajustes: su Perfil personal deja de aparecer en ${site} hasta su regreso. ${company} puede suspender una cuenta mientras examina una denuncia o un impago. La suspensión de la cuenta no interrumpe la facturación. El Miembro también puede eliminar su cuenta en los ajustes. Salvo que vuelva a iniciar sesión poco después, la eliminación es definitiva: pierde el acceso a su perfil, sus fotos y sus conversaciones, y el periodo de Suscripción restante no se reembolsa.`,
  ),
  section(
    `12. Disponibilidad de ${site} y de los Servicios`,
    `${company} procura que ${site} esté disponible a todas horas. El acceso puede interrumpirse por mantenimiento, una actualización o un incidente, y se avisa a los Miembros cuando es posible. Corresponde al Miembro disponer de un dispositivo, una conexión y una versión de la aplicación adecuados.`,
  ),
  section(
    '13. Resolución de la Suscripción',
    `Por ${company}: ante un incumplimiento grave o reiterado de estas condiciones, la Suscripción puede resolverse sin preaviso ni reembolso, y el Miembro recibe el motivo por correo. Por el Miembro: puede pedir la baja en cualquier momento en su espacio; surte efecto al final del periodo pagado, tras el cual conserva una Suscripción Básica. Por la tienda de aplicaciones: una Suscripción comprada en una tienda se cancela en la cuenta de esa tienda. Desinstalar la aplicación no le pone fin.`,
  ),
  section(
    '14. Responsabilidad',
    titled(
      '14.1. Papel del editor',
      `${site} da a los Miembros los medios para entrar en contacto. ${company} asume una obligación de medios y no promete respuesta, encuentro ni matrimonio.`,
    ),
    titled(
      '14.2. Contenidos de los Miembros',
      `Cada Miembro responde de sus Contenidos y de sus actos. ${company} retira con prontitud todo Contenido manifiestamente ilícito que se le denuncie.`,
    ),
    titled(
      '14.3. Encuentros',
      `${company} no puede garantizar la identidad ni las intenciones de un Miembro. Se aconseja avisar a alguien cercano, elegir un lugar público y no enviar nunca dinero.`,
    ),
    titled(
      '14.4. Redes y sitios de terceros',
      `${company} no responde de los fallos de internet o del dispositivo del Miembro, ni de los sitios de terceros a los que lleve un enlace.`,
    ),
    titled(
      '14.5. Fuerza mayor',
      'Ninguna parte responde de un incumplimiento debido a fuerza mayor. Nada en este artículo limita los derechos que la ley reconoce a los consumidores.',
    ),
  ),
  section(
    '15. Reclamaciones y asistencia técnica',
    `Para una reclamación o un problema técnico, el Miembro usa el formulario de contacto o escribe a ${contactEmail} indicando el correo de su cuenta y describiendo los hechos. La atención al cliente nunca pide una contraseña.`,
  ),
  section(
    '16. Propiedad intelectual',
    titled(
      `16.1. Elementos de ${site}`,
      `Las marcas, logotipos, textos, imágenes, programas y bases de datos del Sitio pertenecen a ${company} o a sus socios.`,
    ),
    titled(
      '16.2. Derecho de uso',
      'El Miembro recibe un derecho de uso personal, no exclusivo e intransferible mientras esté registrado. Se prohíbe cualquier otra reproducción o extracción.',
    ),
    titled(
      '16.3. Contenidos del Miembro',
      `El Miembro conserva sus derechos sobre sus Contenidos. Autoriza gratuitamente a ${company} a alojarlos, adaptar su formato y mostrarlos, solo para prestar los Servicios.`,
    ),
    titled(
      '16.4. Vulneración de derechos',
      'Quien considere que un Contenido vulnera sus derechos puede comunicarlo a la atención al cliente, señalando el Contenido y acreditando sus derechos.',
    ),
  ),
  section(
    '17. Protección de los Datos personales',
    `${company} es responsable del tratamiento de los Datos personales recogidos en ${site}. La Carta de privacidad indica qué datos se tratan, para qué y durante cuánto tiempo, y cómo ejercer los derechos de acceso, rectificación, supresión y oposición.`,
  ),
  section(
    '18. Cookies',
    `${site} utiliza cookies necesarias para su funcionamiento y, con el consentimiento del Miembro, cookies de medición de audiencia y de publicidad. La Carta de privacidad las enumera y explica cómo rechazarlas.`,
  ),
  section(
    '19. Disposiciones varias',
    titled(
      '19.1. Acuerdo íntegro',
      `Estas condiciones y la Carta de privacidad constituyen todo el acuerdo de las partes sobre el uso de ${site}.`,
    ),
    titled(
      '19.2. Nulidad parcial',
      'Si una cláusula se declara nula, las demás siguen aplicándose.',
    ),
    titled(
      '19.3. No renuncia',
      'No invocar un incumplimiento no supone renunciar a invocarlo más tarde.',
    ),
    titled(
      '19.4. Prueba',
      `Los registros informáticos de ${company} y los correos intercambiados dan fe salvo prueba en contrario.`,
    ),
  ),
  section(
    '20. Ley aplicable y litigios',
    'Estas condiciones se rigen por el derecho francés, sin privar al Miembro de las normas imperativas de su país de residencia. En caso de litigio, se dirige primero a la atención al cliente. A falta de acuerdo, puede acudir gratuitamente a un mediador de consumo o al tribunal competente.',
  ),
];
