/**
 * Spanish texts for the choice between the two experiences. The keys are computed from this
 * prefix, which must equal the one in the English messages, or none of the ids match.
 */
const step = "features.SetupWizard.views.POSChooseYourExperience";

/**
 * The second and third items of the quote card have `BasaltCard` in their ids. The English
 * descriptors use the same ids, so rename them in both places or not at all.
 */
export default {
	[`${step}.posChooseYourExperienceTitle`]: "Elige tu experiencia con Brisko",
	[`${step}.posChooseYourExperienceTitleDescription`]:
		"Aquí tienes lo más importante de cada una, con la opción que creemos que mejor encaja con tu negocio",
	[`${step}.posChooseYourExperienceTapToPayCardTitle`]: "Cobrar",
	[`${step}.posChooseYourExperienceTapToPayCardListItem1`]: "Cobra en el lugar",
	[`${step}.posChooseYourExperienceTapToPayCardListItem2`]: "Factura sobre la marcha",
	[`${step}.posChooseYourExperienceTapToPayCardListItem3`]: "Sigue tus cobros al instante",
	[`${step}.posChooseYourExperienceTapToPayCardListItem4`]: "Crea tu lista de clientes",
	[`${step}.posChooseYourExperienceQuoteAndScheduleCardTitle`]: "Presupuestar y programar",
	[`${step}.posChooseYourExperienceQuoteAndScheduleCardListItem1`]: "Programa trabajos",
	[`${step}.posChooseYourExperienceBasaltCardListItem2`]: "Crea presupuestos",
	[`${step}.posChooseYourExperienceBasaltCardListItem3`]: "Factura a tus clientes",
	[`${step}.posChooseYourExperienceNextButtonLabel`]: "Siguiente",
};
