const cards = "features.Visit.views.VisitView.components.DetailsTab.components";

export default {
	[`${cards}.CustomFieldsCard.customFieldsCardA11YLabel`]: "Tarjeta de campos personalizados",
	[`${cards}.CustomFieldsCard.customFieldsFooterMessage`]:
		"Los campos personalizados se editan en el trabajo",
	[`${cards}.JobStatusCard.jobStatusCardA11YLabel`]: "Tarjeta del estado del trabajo",
};
