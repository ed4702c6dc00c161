/**
 * English default for the banner shown after a failed update.
 */
export const messages = {
	updateError: {
		id: "features.Home.components.TopBanner.updateError",
		defaultMessage: "Could not update content. Refresh to try again.",
	},
};
