/**
 * Spanish texts for searched lists. The noun phrase is chosen by `searchObject`, because "ninguno"
 * must agree with the noun: "properties" gives "Ninguna propiedad", and an unlisted value gives
 * "Nada".
 */
export default {
	"components.SearchableList.tryAgain": "Reintentar",
	"components.SearchableList.noResultsMessage": "No hay resultados",
	"components.SearchableList.inputSearchErrorMessage":
		"Se produjo un error inesperado. Inténtalo de nuevo",
	"components.SearchableList.inputSearchNoResultsMessage": "No hay resultados con “{searchString}”",
	"components.SearchableList.inputSearchNoObjectsMessage":
		"{searchObject, select, clients {Ningún cliente} jobs {Ningún trabajo} properties {Ninguna propiedad} other {Nada}} con “{searchString}”",
};
