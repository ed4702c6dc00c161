const chat = "features.SmsCommunication.views.Conversation.components.Chat.";
const bubble = `${chat}components.ChatBubble.`;
const attachments = `${chat}components.AttachmentsInput.`;
const receptionist = `${chat}components.AiReceptionistToggle.`;

export default {
	[`${chat}chatPlaceholder`]: "Escribe un mensaje...",
	[`${chat}chatLabel`]: "Conversación",
	[`${chat}maxFilesError`]: "Se alcanzó el número máximo de imágenes",
	[`${chat}attachImages`]: "Agregar imágenes",
	[`${chat}components.ChatSendButton.sendMessage`]: "Enviar mensaje",
	[`${chat}components.ChatSendButton.sendMessageDisabled`]: "Enviar mensaje, no disponible",
	[`${chat}components.MessagesActivityIndicator.loadingEarlier`]: "Cargando mensajes anteriores",
	[`${chat}components.ScrollToBottom.scrollToBottom`]: "Ir al mensaje más reciente",
	[`${bubble}GoToWorkObjectButtonLabel`]: "Ver {workObject}",
	[`${bubble}GoToWorkObjectButtonAccessLabel`]: "Toca para ver {workObject}",
	[`${bubble}failedMessageFooter`]: "No se pudo entregar",
	[`${bubble}unclearMessageFooter`]: "Puede que se haya enviado",
	[`${chat}components.Videos.video`]: "video",
	[`${chat}components.Images.image`]: "imagen {number}",
	[`${attachments}cancelFileUpload`]: "¿Detener la subida?",
	[`${attachments}cancelFileUploadDetail`]: "Se quitará el archivo que se está subiendo",
	[`${attachments}cancelFileUploadCancel`]: "Cancelar",
	[`${attachments}cancelFileUploadStop`]: "Detener",
	[`${attachments}failedFileUpload`]: "¿Quitar el archivo?",
	[`${attachments}failedFileUploadDetail`]: "Quita este archivo del mensaje",
	[`${attachments}failedFileUploadCancel`]: "Cancelar",
	[`${attachments}failedFileUploadStop`]: "Quitar",
	[`${attachments}uploadError`]: "No se pudieron subir los archivos. Inténtalo de nuevo.",
	[`${attachments}maxFileSizeError`]: "El archivo debe pesar menos de {maxSize} MB.",
	[`${receptionist}receptionistToggleEnabled`]:
		"La recepcionista está activada en esta conversación",
	[`${receptionist}receptionistToggleDisabled`]:
		"La recepcionista está desactivada en esta conversación",
};
