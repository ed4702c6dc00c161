const id = "hooks.useSaveOnce";

export default {
	[`${id}.savedBefore`]: "Lo que habías escrito antes se guardó",
	[`${id}.isAnother`]: "¿Es un registro nuevo?",
	[`${id}.sameOne`]: "Es lo mismo",
	[`${id}.anotherOne`]: "Crear otro registro",
};
