const id = "features.JobForm.hooks";

export default {
	[`${id}.changedTitle`]: "Otra persona también respondió a “{question}”",
	[`${id}.theirs`]: "{by}: {answer}",
	[`${id}.now`]: "Ahora: {answer}",
	[`${id}.mine`]: "Tú: {answer}",
	[`${id}.changedFile`]: "El formulario tiene ahora otra, o se quitó la tuya.",
	[`${id}.keepTheirs`]: "Dejar la suya",
	[`${id}.useMine`]: "Usar la mía",
	[`${id}.keepBoth`]: "Dejar ambas",
	[`${id}.yes`]: "Sí",
	[`${id}.no`]: "No",
	[`${id}.nothing`]: "sin respuesta",
};
