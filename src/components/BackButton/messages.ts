export const messages = {
	back: { id: "components.BackButton.back", defaultMessage: "Back" },
};
