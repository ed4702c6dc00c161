export default {
	"modules.SendMessage.textChangedTitle": "Algo ha cambiado desde que se escribió esto",
	"modules.SendMessage.textChangedDetails":
		"Revisa el texto, sobre todo los importes, y envíalo después.",
};
