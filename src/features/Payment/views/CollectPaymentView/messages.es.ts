const view = "features.Payment.views.CollectPaymentView";

export default {
	[`${view}.title`]: "Cobrar",
	[`${view}.unableToLoadPaymentInfo`]: "No se pudieron cargar los datos del pago",
	[`${view}.tryAgainOrContactSupport`]: "Inténtalo de nuevo o contacta a soporte si sigue pasando.",
	[`${view}.invalidRouteParamsError`]: "Se abrió sin factura ni presupuesto",
	[`${view}.invalidPaymentData`]: "Los datos del pago están incompletos",
	[`${view}.collectPaymentDataError`]: "No se pudieron cargar los datos del pago",
	[`${view}.failedToOpenNfcSettings`]: "No se pudo abrir la configuración de NFC",
	[`${view}.approveQuoteError`]: "No se pudo aprobar el presupuesto",
	[`${view}.invoiceFor`]: "Factura #{number} de {client}",
	[`${view}.depositFor`]: "Anticipo del presupuesto #{number}, {client}",
	[`${view}.editAmount`]: "Cambiar el monto",
	[`${view}.or`]: "o",
	[`${view}.defaultMethod`]: "Principal",
	[`${view}.expired`]: "Vencida",
	[`${view}.tapLimitDisclaimer`]:
		"Las tarjetas se aceptan sin contacto hasta $250. Para montos mayores, paga con un teléfono o reloj.",
	[`${view}.termsTitle`]: "Un administrador debe hacer el primer cobro",
	[`${view}.termsText`]:
		"Antes de que un iPhone pueda cobrar con tarjeta, un administrador de tu empresa acepta las condiciones de Tap to Pay, una vez para todos. Mientras tanto, elige otra forma de pago.",
	[`${view}.termsButton`]: "Entendido",
	[`${view}.nfcTitle`]: "Activa NFC",
	[`${view}.nfcText`]: "Este teléfono lee tarjetas por NFC, que está desactivado.",
	[`${view}.locationTitle`]: "Permite el acceso a la ubicación",
	[`${view}.locationText`]:
		"El procesador de tarjetas solo acepta cobros de teléfonos que dicen dónde están. Así te protege a ti y a tus clientes del fraude.",
	[`${view}.openSettings`]: "Abrir configuración",
};
