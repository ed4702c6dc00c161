export default {
	"hooks.useSaveOnce.savedTooTitle": "Lo que habías escrito primero también se guardó",
	"hooks.useSaveOnce.savedTooDescription": "Comprueba si todavía lo necesitas.",
};
