export default {
	"components.NavigationHeader.activityFeedBellA11YLabel": "Actividad",
	"components.NavigationHeader.conversationListA11YLabel": "Mensajes",
};
