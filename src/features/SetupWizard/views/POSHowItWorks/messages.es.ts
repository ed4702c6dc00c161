/**
 * Spanish texts for the screen that leads into the demo, under the same prefix and ids as the
 * English ones.
 */
const step = "features.SetupWizard.views.POSHowItWorks.SetupWizard.POSHowItWorks";

export default {
	[`${step}.headingText`]: "Mira en una demostración lo fácil que es cobrar",
	[`${step}.descriptionText`]: "Se cobra una comisión del 2.7 % + 30 ¢ por transacción.",
	[`${step}.buttonLabel`]: "Ver demo",
	[`${step}.learnMoreButtonLabel`]: "Más información",
	[`${step}.filmA11yLabel`]: "Un cliente paga acercando una tarjeta a tu teléfono",
};
