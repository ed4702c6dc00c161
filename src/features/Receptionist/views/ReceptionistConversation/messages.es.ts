const id = "features.Receptionist.views.ReceptionistConversation.receptionist.";

export default {
	[`${id}conversation.statusUpdateSuccess`]: "Estado actualizado",
	[`${id}conversation.statusUpdateError`]: "No se pudo actualizar el estado",
	[`${id}action.markAsResolved`]: "Marcar como resuelta",
	[`${id}action.markAsUnresolved`]: "Marcar como no resuelta",
	[`${id}action.updateStatusMenu`]: "menú para cambiar el estado",
	[`${id}action.goToContact`]: "ir a la página del contacto",
	[`${id}conversation.tab.summary`]: "Resumen",
	[`${id}conversation.tab.transcript`]: "Transcripción",
	[`${id}conversation.noSummary`]: "No hay resumen",
	[`${id}conversation.noTranscript`]: "No hay transcripción",
	[`${id}conversation.viewTask`]: "Ver tarea",
	[`${id}conversation.viewRequest`]: "Ver solicitud",
	[`${id}conversation.viewBooking`]: "Ver reserva",
	[`${id}recording.play`]: "Reproducir la grabación",
	[`${id}recording.pause`]: "Pausar la grabación",
	[`${id}recording.position`]: "Posición en la grabación",
	[`${id}recording.error`]:
		"No se puede reproducir la grabación. Revisa tu conexión e inténtalo de nuevo.",
};
