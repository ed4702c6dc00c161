export const messages = {
	viewAll: { id: "features.Home.components.BusinessHealth.viewAll", defaultMessage: "View all" },
};
