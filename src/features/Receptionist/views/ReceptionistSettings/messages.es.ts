const id = "features.Receptionist.views.ReceptionistSettings.receptionist.settings.";

export default {
	[`${id}title`]: "Configurar",
	[`${id}toggleHeader`]: "La recepcionista atiende:",
	[`${id}smsLabel`]: "Mensajes de texto",
	[`${id}voiceLabel`]: "Llamadas de voz",
	[`${id}websiteChatLabel`]: "Chat del sitio web",
	[`${id}updateError`]: "No se pudo actualizar la configuración. Inténtalo más tarde.",
	[`${id}saving`]: "Guardando",
};
