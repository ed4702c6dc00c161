export default {
	"hooks.useReadTotal.title": "El total cambió",
	"hooks.useReadTotal.description": "Era {before} y ahora es {now}.",
	"hooks.useReadTotal.goOn": "Seguir con {now}",
};
