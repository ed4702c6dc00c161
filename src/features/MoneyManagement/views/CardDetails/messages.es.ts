/**
 * Spanish title and activation label for the card details screen.
 */
const id = "features.MoneyManagement.views.CardDetails";

export default {
	[`${id}.pageTitle`]: "Tarjeta física",
	[`${id}.activateCard`]: "Activar tarjeta",
};
