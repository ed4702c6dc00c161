export const messages = {
	loadingA11yLabel: {
		id: "components.FullScreenLoader.loadingA11yLabel",
		defaultMessage: "Loading",
	},
};
