export default {
	"features.User.views.JoinTeam.components.WelcomePrompt.successHeader": "¡Todo listo, {name}!",
	"features.User.views.JoinTeam.components.WelcomePrompt.successSubHeader":
		"Deja que Brisko te organice",
	"features.User.views.JoinTeam.components.WelcomePrompt.getStarted": "Empezar",
};
