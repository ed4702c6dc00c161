export default {
	"components.FilterSearchInput.inputTextFilterButton": "Filtrar",
	"components.FilterSearchInput.clearFilter": "QUITAR FILTRO",
};
