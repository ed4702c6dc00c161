export default {
	"modules.SelectClientAndProperty.stillLoading": "Aún se está cargando. Inténtalo en un momento",
};
