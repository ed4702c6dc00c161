export default {
	"components.DiscountCard.headerTitle": "Descuento",
	"components.DiscountCard.discountCardA11YLabel": "Descuento",
};
