export const messages = {
	copiedAddress: {
		id: "components.HeaderAddress.copiedAddress",
		defaultMessage: "Address copied",
	},
};
