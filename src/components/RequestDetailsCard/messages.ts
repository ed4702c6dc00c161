/**
 * English defaults for the request card: one is read out for the surrounding view, the other is
 * the visible title.
 */
export const messages = {
	requestDetailsA11YLabel: {
		id: "components.RequestDetailsCard.requestDetailsA11YLabel",
		defaultMessage: "Request Information",
	},
	requestDetailsTitle: {
		id: "components.RequestDetailsCard.requestDetailsTitle",
		defaultMessage: "Request details",
	},
};
