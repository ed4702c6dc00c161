export default {
	"root.crash.crashed": "Brisko tuvo que detenerse",
	"root.crash.restart": "Reiniciar",
};
