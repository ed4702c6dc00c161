export default {
	"components.UnansweredMessage.unansweredTitle":
		"Algo salió mal. Puede que el mensaje se haya enviado.",
	"components.UnansweredMessage.unansweredDetails":
		"Consulta a tu cliente antes de enviarlo otra vez.",
};
