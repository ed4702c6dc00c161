export default {
	"features.Home.components.Greeting.goodMorning": "Buenos días",
	"features.Home.components.Greeting.goodAfternoon": "Buenas tardes",
	"features.Home.components.Greeting.goodEvening": "Buenas noches",
};
