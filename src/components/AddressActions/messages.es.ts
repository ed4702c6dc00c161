export default {
	"components.AddressActions.directionsLabel": "Cómo llegar",
	"components.AddressActions.omwLabel": "En camino",
	"components.AddressActions.omwLoading":
		"Tu mensaje todavía se está cargando. Inténtalo de nuevo en un momento.",
	"components.AddressActions.omwFailed":
		"No se pudo cargar tu mensaje. Inténtalo de nuevo en un momento.",
};
