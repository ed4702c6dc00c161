const view = "features.CollectSignature.views.CollectSignature";

export default {
	[`${view}.collectSignature`]: "Pedir firma",
	[`${view}.signatureSaved`]: "Firma guardada como nota",
	[`${view}.otherCost`]: "El total cambió",
	[`${view}.otherCostDescription`]: "Era {before} y ahora es {now}. Pide que lo firmen de nuevo.",
};
