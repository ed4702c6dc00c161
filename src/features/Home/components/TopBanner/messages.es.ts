/**
 * Spanish text, under the id that messages.ts declares.
 */
export default {
	"features.Home.components.TopBanner.updateError":
		"No se pudo actualizar el contenido. Actualiza para volver a intentarlo.",
};
