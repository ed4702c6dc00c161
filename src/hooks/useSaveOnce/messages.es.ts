const id = "hooks.useSaveOnce";

export default {
	[`${id}.savedBefore`]: "Lo que habías escrito antes se guardó",
	[`${id}.isAnother`]: "¿Lo que escribiste ahora es aparte?",
	[`${id}.sameOne`]: "No, es lo mismo",
	[`${id}.anotherOne`]: "Guardar aparte",
};
