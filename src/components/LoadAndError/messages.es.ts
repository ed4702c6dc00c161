/**
 * Spanish texts for the error banner and the spinner's label, under the ids from `messages`; an id
 * that changes there must change here too.
 */
export default {
	"components.LoadAndError.defaultNetworkError": "No se pudo conectar con el servidor",
	"components.LoadAndError.needsNetwork":
		"Esto necesita internet. Estará aquí en cuanto vuelvas a tener conexión.",
	"components.LoadAndError.unconfirmed":
		"No pudimos confirmar si esto se completó. Cuando vuelvas a intentarlo, la app lo comprobará primero para que nada se haga dos veces.",
	"components.LoadAndError.loadingA11yLabel": "cargando",
};
