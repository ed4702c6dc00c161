/**
 * English texts for the error banner and the spinner's label, as descriptors for `formatMessage`,
 * which looks up the id in the loaded translations and falls back to `defaultMessage` if it finds
 * none.
 */
export const messages = {
	defaultNetworkError: {
		id: "components.LoadAndError.defaultNetworkError",
		defaultMessage: "Couldn't connect to the server",
	},
	needsNetwork: {
		id: "components.LoadAndError.needsNetwork",
		defaultMessage: "This needs the internet. It will be here as soon as you're back online.",
	},
	unconfirmed: {
		id: "components.LoadAndError.unconfirmed",
		defaultMessage:
			"We couldn't confirm whether this went through. When you try again, the app checks first, so that nothing is done twice.",
	},
	loadingA11yLabel: {
		id: "components.LoadAndError.loadingA11yLabel",
		defaultMessage: "loading",
	},
};
