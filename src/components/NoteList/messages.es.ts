const list = "components.NoteList";
const card = `${list}.components.NoteCard`;

export default {
	[`${list}.addNoteButton`]: "Agregar nota",
	[`${list}.addPhotoButton`]: "Agregar foto",
	[`${list}.viewAllButton`]: "Ver todo",
	[`${card}.noteSubHeader`]: "Creada el {date} {time}",
	[`${card}.noteLinks`]: "Vinculada a {objects} del cliente",
	[`${card}.requests`]: "solicitudes",
	[`${card}.quotes`]: "presupuestos",
	[`${card}.jobs`]: "trabajos",
	[`${card}.invoices`]: "facturas",
	[`${card}.editButton`]: "Editar",
	[`${card}.attachedFile`]: "Archivos adjuntos",
	[`${card}.attachedFileFromClient`]: "Archivos adjuntos del cliente",
	[`${card}.waitingToSync`]: "Se enviará al recuperar la conexión",
	[`${card}.waitingToSyncAlertTitle`]: "No se puede editar la nota",
	[`${card}.waitingToSyncAlertLabel`]:
		"Las notas no se pueden editar hasta que se hayan enviado al servidor.",
	[`${card}.thirdPartyUploadDisclaimer`]:
		"Asegúrate de que el uso de las imágenes cumpla con las leyes aplicables y los acuerdos con el cliente. Brisko no controla ni supervisa las imágenes subidas.",
};
