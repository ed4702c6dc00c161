export default {
	"components.InstructionsCard.title": "Instrucciones",
};
