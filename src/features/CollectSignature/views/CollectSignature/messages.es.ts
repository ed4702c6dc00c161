const view = "features.CollectSignature.views.CollectSignature";

export default {
	[`${view}.collectSignature`]: "Recoger firma",
	[`${view}.signatureSaved`]: "Firma guardada como nota",
};
