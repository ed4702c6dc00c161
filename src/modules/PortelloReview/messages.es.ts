const review = "modules.PortelloReview";

export default {
	[`${review}.quoteReviewTitle`]: "Revisar presupuesto",
	"navigation.components.invoiceReviewTitle": "Revisar factura",
	[`${review}.updateError`]: "No se pudo cargar la vista previa",
	[`${review}.quoteOnboardingMessage`]:
		"Así se verá tu presupuesto en portello, donde tu cliente puede aprobarlo o pedir cambios.",
	[`${review}.invoiceOnboardingMessage`]:
		"Así se verá tu factura en portello, donde tus clientes también ven sus presupuestos y citas.",
	[`${review}.components.SendButtons.sendSMS`]: "Enviar por SMS",
	[`${review}.components.SendButtons.sendEmail`]: "Enviar por correo",
	[`${review}.loading`]: "Cargando",
	[`${review}.preview`]: "Vista previa",
};
