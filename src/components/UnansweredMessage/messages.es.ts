export default {
	"components.UnansweredMessage.unansweredTitle":
		"Se interrumpió la conexión. Puede que el mensaje se haya enviado.",
	"components.UnansweredMessage.unansweredDetails":
		"Consulta a tu cliente antes de enviarlo otra vez.",
};
