const omw = "components.SendOnMyWayMessage";

export default {
	[`${omw}.sendOnMyWayMessageHeader`]: "Avisar que voy en camino",
	[`${omw}.sendOnMyWayMessageRecipientsHeader`]: "Enviar a",
	[`${omw}.sendOnMyWayAssignedVehicleHeader`]: "Vehículo",
	[`${omw}.sendOnMyWayCallbackHeader`]: "Número para devolver la llamada",
	[`${omw}.sendOnMyWayPersonalOption`]: "Mi número",
	[`${omw}.sendOnMyWayOfficeOption`]: "Número de la oficina",
	[`${omw}.sendOnMyWayMessageMinutesHeader`]: "Llegada en (minutos)",
	[`${omw}.sendOnMyWayMessageMessageHeader`]: "Mensaje",
	[`${omw}.sendOnMyWayMessageButtonLabel`]: "Enviar mensaje",
	[`${omw}.sendOnMyWayMessageSuccess`]: "Mensaje enviado",
	[`${omw}.sendSmsAlertErrorTitle`]: "No se puede enviar el mensaje",
	[`${omw}.sendSmsAlertErrorDescription`]:
		"Se necesita un número de teléfono que reciba mensajes de texto",
};
