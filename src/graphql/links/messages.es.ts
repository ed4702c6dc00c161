export default {
	"graphql.links.updateToView":
		"Actualiza la aplicación a la última versión para ver bien este contenido",
};
