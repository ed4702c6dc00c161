const id = "features.SignUp.views.CompanySetup";
const content = `${id}.components.CompanySetupFormContent`;

export default {
	[`${id}.formSubmitButtonLabel`]: "Siguiente",
	[`${id}.serverValidationError`]: "No se puede guardar el perfil de la empresa.",
	[`${content}.stepTwoLabel`]: "Paso 2 de 3",
	[`${content}.setUpCompanyTitle`]: "Configura tu empresa",
	[`${content}.phoneNumberLabel`]: "Número de teléfono",
	[`${content}.smsMarketingDescription`]:
		"Quiero recibir mensajes de texto publicitarios de Brisko. Puedes darte de baja en cualquier momento. Para más detalles, consulta nuestra ",
	[`${content}.privacyPolicyLabel`]: "Política de privacidad.",
	[`${content}.companyIndustryLabel`]: "Sector de la empresa",
	[`${content}.companyIndustryPlaceholderLabel`]: "Elige tu sector",
	[`${content}.companySizeLabel`]: "Tamaño de la empresa",
	[`${content}.companySizePlaceholderLabel`]: "Elige el tamaño",
	[`${content}.businessRevenueLabel`]: "¿Cuáles son tus ingresos anuales aproximados?",
	[`${content}.businessRevenuePlaceholderLabel`]: "Elige una opción",
	[`${content}.hearAboutBriskoLabel`]: "¿Cómo conociste Brisko?",
};
