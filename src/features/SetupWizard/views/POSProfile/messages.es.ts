/**
 * Spanish texts for the short profile step, keyed by the ids of the English descriptors; the
 * prefix must stay equal to theirs.
 */
const step = "features.SetupWizard.views.POSProfile.SetupWizard.POSProfile";

export default {
	[`${step}.headingText`]: "Solo unas preguntas:",
	[`${step}.namePlaceholder`]: "Nombre de contacto",
	[`${step}.businessNamePlaceholder`]: "Nombre del negocio (opcional)",
	[`${step}.industryPlaceholder`]: "Selecciona un sector",
	[`${step}.continueButtonLabel`]: "Continuar",
	[`${step}.businessNameInvalid`]: "Escribe un nombre de negocio válido",
};
