export const messages = {
	statusDotA11YLabel: { id: "components.List.statusDotA11YLabel", defaultMessage: "Status dot" },
	loadingA11YLabel: { id: "components.List.loadingA11yLabel", defaultMessage: "Loading" },
	refreshingA11YLabel: {
		id: "components.List.refreshingA11yLabel",
		defaultMessage: "Refreshing content",
	},
	fetchingMoreA11YLabel: {
		id: "components.List.fetchingMoreA11yLabel",
		defaultMessage: "Loading more",
	},
};
