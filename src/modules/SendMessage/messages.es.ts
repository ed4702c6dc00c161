export default {
	"modules.SendMessage.textChangedTitle": "Algo cambió desde que se escribió esto",
	"modules.SendMessage.textChangedDetails":
		"Revisa el texto, sobre todo los montos, y envíalo después.",
};
