export const messages = {
	updateToView: {
		id: "graphql.links.updateToView",
		defaultMessage: "Please update to the latest version of the app to view this content properly",
	},
};
