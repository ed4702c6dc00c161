export default {
	"hooks.useReadTotal.title": "El total ha cambiado",
	"hooks.useReadTotal.description": "Era {before} y ahora es {now}.",
	"hooks.useReadTotal.goOn": "Seguir con {now}",
};
