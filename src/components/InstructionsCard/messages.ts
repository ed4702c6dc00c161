export const messages = {
	title: { id: "components.InstructionsCard.title", defaultMessage: "Instructions" },
};
