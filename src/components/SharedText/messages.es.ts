const id = "components.SharedText";

export default {
	[`${id}.changed`]: "Mientras tanto, otra persona cambió este texto. Ahora dice:",
	[`${id}.deleted`]: "Mientras tanto, otra persona borró este texto.",
	[`${id}.replacedTitle`]: "Otra persona guardó este texto en el mismo momento",
	[`${id}.replaced`]: "Ahora dice:\n“{theirs}”\n\nEl tuyo era:\n“{mine}”",
	[`${id}.copyMine`]: "Copiar el mío",
	[`${id}.saveMine`]: "Guardar el mío",
	[`${id}.useTheirs`]: "Usar el otro",
	[`${id}.useBoth`]: "Usar los dos",
};
