const id = "components.SharedText";

export default {
	[`${id}.changed`]: "Mientras tanto, otra persona cambió este texto. Ahora dice:",
	[`${id}.deleted`]: "Mientras tanto, otra persona borró este texto.",
	[`${id}.saveMine`]: "Guardar el mío",
	[`${id}.useTheirs`]: "Usar el otro",
	[`${id}.useBoth`]: "Usar los dos",
};
