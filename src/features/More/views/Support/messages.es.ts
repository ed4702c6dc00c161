const id = "features.More.views.Support";

export default {
	[`${id}.supportHeader`]: "Ayuda",
	[`${id}.supportChatTitle`]: "Chat de ayuda",
	[`${id}.helpCentreTitle`]: "Centro de ayuda",
	[`${id}.videoTutorialsTitle`]: "Centro de ayuda de Brisko en YouTube",
	[`${id}.supportChatMessage`]: "Nuestro equipo le ayuda",
	[`${id}.supportChatFailed`]: "No se pudo abrir el chat de ayuda. Inténtelo de nuevo.",
	[`${id}.helpCentreMessage`]: "Lea artículos sobre todas las funciones de Brisko",
	[`${id}.helpCentreMessagePOSPilot`]: "Lea artículos sobre Tap to Pay y otras funciones de Brisko",
	[`${id}.videoTutorialsMessage`]: "Vea vídeos explicativos de Brisko en YouTube",
	[`${id}.shareDeviceDiagnosticsTitle`]: "Compartir el diagnóstico del dispositivo",
	[`${id}.shareDeviceDiagnosticsMessage`]:
		"Copie el diagnóstico del dispositivo para enviárselo a nuestro equipo",
	[`${id}.shareScreenTitle`]: "Compartir pantalla",
	[`${id}.shareScreenMessage`]:
		"Permita que nuestro equipo vea su pantalla para resolver un problema",
	[`${id}.shareScreenFailed`]: "No se pudo compartir la pantalla. Inténtelo de nuevo.",
	[`${id}.supportSessionStartedMessage`]:
		"Un miembro de nuestro equipo ya puede pedirle acceso a su pantalla.",
	[`${id}.endShareScreenTitle`]: "Dejar de compartir pantalla",
	[`${id}.endShareScreenMessage`]: "Termine la sesión de pantalla compartida",
	[`${id}.copiedToClipboard`]: "Copiado al portapapeles",
};
