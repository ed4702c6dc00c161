export const messages = {
	supportCtaCopy: {
		id: "features.Home.components.Support.supportCtaCopy",
		defaultMessage: "Need Help?",
	},
};
