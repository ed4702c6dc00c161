const changed = "features.Quote.hooks.statusChanged";

export default {
	[`${changed}.title`]: "¿Archivar el presupuesto?",
	[`${changed}.description`]: "Su estado ha cambiado. Ahora es «{status}».",
	[`${changed}.archive`]: "Archivar",
};
