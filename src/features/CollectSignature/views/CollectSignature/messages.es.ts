const view = "features.CollectSignature.views.CollectSignature";

export default {
	[`${view}.collectSignature`]: "Recoger firma",
	[`${view}.signatureSaved`]: "Firma guardada como nota",
	[`${view}.otherCost`]: "El total ha cambiado",
	[`${view}.otherCostDescription`]: "Era {before} y ahora es {now}. Pide que lo firmen de nuevo.",
};
