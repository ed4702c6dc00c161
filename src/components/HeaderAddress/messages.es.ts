export default {
	"components.HeaderAddress.copiedAddress": "Dirección copiada",
};
