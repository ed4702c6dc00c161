export default {
	"components.AddressActions.directionsLabel": "Cómo llegar",
	"components.AddressActions.omwLabel": "En camino",
};
