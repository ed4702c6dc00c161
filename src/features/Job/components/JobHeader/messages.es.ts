const header = "features.Job.components.JobHeader";
const actions = `${header}.utils.getButtonGroupItem`;

export default {
	[`${header}.titleWithPricing`]: "Trabajo #{jobNumber} para {name} por {amount}",
	[`${header}.titleWithoutPricing`]: "Trabajo #{jobNumber} para {name}",
	[`${header}.components.JobHeaderSchedule.unscheduled`]: "Este trabajo no se ha programado",
	[`${header}.components.JobHeaderSchedule.starts`]: "Fecha de inicio",
	[`${actions}.collectSignature`]: "Pedir firma",
	[`${actions}.generateInvoice`]: "Crear factura",
	[`${actions}.goToVisits`]: "Ir a las visitas",
	[`${actions}.sendBookingConfirmation`]: "Enviar confirmación de reserva",
	[`${actions}.resendBookingConfirmation`]: "Reenviar confirmación de reserva",
	[`${actions}.closeJob`]: "Cerrar trabajo",
	[`${actions}.reopenJob`]: "Reabrir trabajo",
	[`${actions}.deleteJob`]: "Eliminar trabajo",
};
