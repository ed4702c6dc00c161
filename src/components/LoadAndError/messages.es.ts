export default {
	"components.LoadAndError.defaultNetworkError": "No se pudo conectar con el servidor",
	"components.LoadAndError.loadingA11yLabel": "cargando",
};
