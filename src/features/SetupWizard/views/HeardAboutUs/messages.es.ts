/**
 * Spanish texts for the question of how the owner heard of Brisko, keyed by the full ids of the
 * English descriptors; an id changed there must change here too.
 */
export default {
	"features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.headingText":
		"Nos encantaría saber...",
	"features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.subheadingText1":
		"¿Cómo conociste Brisko?",
	"features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.subheadingText2":
		"Tu respuesta nos ayuda a mejorar y a llegar a más negocios como el tuyo. ¡Gracias por compartirla!",
	"features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.heardAboutBriskoPlaceholder":
		"Cuéntanos",
};
