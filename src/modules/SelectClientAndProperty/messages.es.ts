export default {
	"modules.SelectClientAndProperty.stillLoading": "Aún se está cargando. Inténtelo en un momento",
};
