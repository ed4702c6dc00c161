export default {
	"features.Home.views.Home.cardsToCome": "Las tarjetas de tu día están por llegar.",
};
