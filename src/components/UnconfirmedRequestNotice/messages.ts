export const messages = {
	checking: {
		id: "components.CheckingLine.checking",
		defaultMessage: "Checking whether it went through…",
	},
};
