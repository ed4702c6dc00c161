export default {
	"hooks.useSaveOnce.savedBefore": "Lo que habías escrito antes se guardó",
};
