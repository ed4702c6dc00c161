export default {
	"features.Note.views.NoteUpsert.noteCreateModalTitle": "Nueva nota",
	"features.Note.views.NoteUpsert.noteEditModalTitle": "Editar nota",
	"features.Note.views.NoteUpsert.messagePlaceholder": "Escribe una nota a tu equipo",
	"features.Note.views.NoteUpsert.serverValidationError": "No se puede guardar la nota",
	"features.Note.views.NoteUpsert.uploadInProgress": "Se están subiendo archivos",
	"features.Note.views.NoteUpsert.emptyNote": "Escribe algo o adjunta un archivo",
	"features.Note.views.NoteUpsert.noteNotFound":
		"Esta nota ya no está en tu teléfono. Vuelve a abrir las notas para editarla.",
	"features.Note.views.NoteUpsert.attachFilesHeader": "Adjuntar archivos y fotos",
	"features.Note.views.NoteUpsert.linkNoteHeader": "Vincular nota",
	"features.Note.views.NoteUpsert.linkNoteDescription":
		"Compartir la nota con tu equipo en los trabajos del cliente que elijas",
	"features.Note.views.NoteUpsert.requestLinkCheckboxLabel": "Solicitudes",
	"features.Note.views.NoteUpsert.quoteLinkCheckboxLabel": "Presupuestos",
	"features.Note.views.NoteUpsert.jobLinkCheckboxLabel": "Trabajos",
	"features.Note.views.NoteUpsert.invoiceLinkCheckboxLabel": "Facturas",
	"features.Note.views.NoteUpsert.fileUploadFailed":
		"Los archivos con error no se adjuntarán al guardar",
	"features.Note.views.NoteUpsert.deleteLabel": "Eliminar nota",
	"features.Note.views.NoteUpsert.deleteConfirmationTitleLabel": "¿Eliminar la nota?",
	"features.Note.views.NoteUpsert.deleteConfirmationDescriptionLabel":
		"Esta nota se eliminará para siempre",
	"features.Note.views.NoteUpsert.cancelAlertOption": "Cancelar",
	"features.Note.views.NoteUpsert.confirmDeleteAlertOption": "Eliminar",
	"features.Note.views.NoteUpsert.deleteToastMessage": "Nota eliminada",
	"features.Note.views.NoteUpsert.saveButtonLabel": "Guardar",
	"features.Note.views.NoteUpsert.cancelFileUpload": "¿Detener la subida?",
	"features.Note.views.NoteUpsert.cancelFileUploadDetail":
		"Se quitará el archivo que se está subiendo",
	"features.Note.views.NoteUpsert.cancelFileUploadCancel": "Cancelar",
	"features.Note.views.NoteUpsert.cancelFileUploadStop": "Detener",
	"features.Note.views.NoteUpsert.failedFileUpload": "¿Quitar el archivo?",
	"features.Note.views.NoteUpsert.failedFileUploadDetail": "Quitar este archivo de la nota",
	"features.Note.views.NoteUpsert.failedFileUploadCancel": "Cancelar",
	"features.Note.views.NoteUpsert.failedFileUploadStop": "Quitar",
	"features.Note.views.NoteUpsert.image": "imagen",
	"features.Note.views.NoteUpsert.file": "archivo",
	"features.Note.views.NoteUpsert.leftNote":
		"{note}: aquello sobre lo que se escribió se ha eliminado.",
	"features.Note.views.NoteUpsert.refusedNote": "{note}: no se guardó.",
	"features.Note.views.NoteUpsert.takeLeftNote": "Agregarla aquí",
};
