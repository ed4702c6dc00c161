export const messages = {
	modalClose: { id: "components.CloseModalButton.modalClose", defaultMessage: "Close" },
};
