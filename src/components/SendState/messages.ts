export const messages = {
	waiting: { id: "components.SendState.waiting", defaultMessage: "Not sent yet" },
	failed: { id: "components.SendState.failed", defaultMessage: "Not accepted" },
};
