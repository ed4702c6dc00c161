const id = "features.More.views.Support";

export default {
	[`${id}.supportHeader`]: "Ayuda",
	[`${id}.supportChatTitle`]: "Chat de ayuda",
	[`${id}.helpCentreTitle`]: "Centro de ayuda",
	[`${id}.videoTutorialsTitle`]: "Centro de ayuda de Brisko en YouTube",
	[`${id}.supportChatMessage`]: "Nuestro equipo te ayuda",
	[`${id}.supportChatFailed`]: "No se pudo abrir el chat de ayuda. Inténtalo de nuevo.",
	[`${id}.helpCentreMessage`]: "Lee artículos sobre todas las funciones de Brisko",
	[`${id}.helpCentreMessagePOSPilot`]: "Lee artículos sobre Tap to Pay y otras funciones de Brisko",
	[`${id}.videoTutorialsMessage`]: "Mira videos explicativos de Brisko en YouTube",
	[`${id}.shareDeviceDiagnosticsTitle`]: "Compartir el diagnóstico del dispositivo",
	[`${id}.shareDeviceDiagnosticsMessage`]:
		"Copia el diagnóstico del dispositivo para enviárselo a nuestro equipo",
	[`${id}.shareScreenTitle`]: "Compartir pantalla",
	[`${id}.shareScreenMessage`]:
		"Permite que nuestro equipo vea tu pantalla para resolver un problema",
	[`${id}.shareScreenFailed`]: "No se pudo compartir la pantalla. Inténtalo de nuevo.",
	[`${id}.supportSessionStartedMessage`]:
		"Un miembro de nuestro equipo ya puede pedirte acceso a tu pantalla.",
	[`${id}.endShareScreenTitle`]: "Dejar de compartir pantalla",
	[`${id}.endShareScreenMessage`]: "Termina la sesión de pantalla compartida",
	[`${id}.copiedToClipboard`]: "Copiado al portapapeles",
};
