export default {
	"components.CreationOptionsMenu.sampleFailed":
		"No se pudo crear el ejemplo. Inténtalo de nuevo o empieza en blanco.",
};
