export default {
	"features.BriskoAI.briskoAIA11YLabel": "Brisko AI",
	"components.NavigationHeader.notificationCountA11YLabel": "Novedades",
};
