export const messages = {
	sampleFailed: {
		id: "components.CreationOptionsMenu.sampleFailed",
		defaultMessage: "The sample couldn't be made. Try again, or start blank.",
	},
};
