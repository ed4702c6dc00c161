export default {
	"components.CheckingLine.checking": "Comprobando si se completó…",
};
