export default {
	"modules.SendMessage.unansweredTitle":
		"Se interrumpió la conexión. Puede que el mensaje se haya enviado.",
	"modules.SendMessage.unansweredDetails": "Consulta a tu cliente antes de enviarlo otra vez.",
};
