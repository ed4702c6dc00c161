export const messages = {
	kpiErrorState: {
		id: "features.BusinessHealth.components.KPIDetails.kpiErrorState.text",
		defaultMessage: "Data could not load",
	},
};
