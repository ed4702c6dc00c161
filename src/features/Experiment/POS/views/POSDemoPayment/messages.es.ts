const view = "features.Experiment.POS.views.POSDemoPayment";

export default {
	[`${view}.film`]: "Una tarjeta se acerca a un teléfono y paga",
	[`${view}.finishDemo`]: "Terminar la demo de cobro",
	[`${view}.demoComplete`]: "Demo terminada: así de fácil",
	[`${view}.whatFollows`]:
		"Después de un cobro real podrás anotar los datos de tu cliente para enviarle un recibo y guardarlos en Brisko.",
	[`${view}.connectToStripe`]: "Siguiente: Conéctate a Stripe",
};
