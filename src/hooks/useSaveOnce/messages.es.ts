export default {
	"hooks.useSaveOnce.savedTooTitle": "Lo que habías escrito antes se guardó",
	"hooks.useSaveOnce.savedTooDescription": "Comprueba si todavía lo necesitas.",
};
