export const messages = {
	goodMorning: {
		id: "features.Home.components.Greeting.goodMorning",
		defaultMessage: "Good morning",
	},
	goodAfternoon: {
		id: "features.Home.components.Greeting.goodAfternoon",
		defaultMessage: "Good afternoon",
	},
	goodEvening: {
		id: "features.Home.components.Greeting.goodEvening",
		defaultMessage: "Good evening",
	},
};
