export default {
	"components.LimitedItemsList.defaultItemA11YLabel": "Elemento {index}",
};
