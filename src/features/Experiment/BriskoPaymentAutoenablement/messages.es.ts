const id = "features.Experiment.BriskoPaymentAutoenablement.components" as const;

export default {
	[`${id}.reminderTitle`]: "Brisko Payments está activado",
	[`${id}.reminderParagraph1`]:
		"Recuerda que tus clientes ya pueden pagar las facturas en línea con tarjeta o ACH. Se aplican comisiones por los pagos con tarjeta y ACH.",
	[`${id}.reminderParagraph2Part1`]: "Para desactivar Brisko Payments, abre la página de ",
	[`${id}.reminderSettingsLink`]: "Configuración",
	[`${id}.reminderParagraph2Part2`]: " en la computadora o en el navegador.",
	[`${id}.reminderTransactionRateBasalt`]: "3.1 % + 30 ¢ / transacción",
	[`${id}.reminderTransactionRateLinden`]: "2.9 % + 30 ¢ / transacción",
	[`${id}.reminderACHRate`]: "1 % / transferencia bancaria (ACH)",
};
