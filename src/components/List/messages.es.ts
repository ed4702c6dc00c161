export default {
	"components.List.statusDotA11YLabel": "Punto de estado",
	"components.List.loadingA11yLabel": "Cargando",
	"components.List.refreshingA11yLabel": "Actualizando el contenido",
	"components.List.fetchingMoreA11yLabel": "Cargando más",
};
