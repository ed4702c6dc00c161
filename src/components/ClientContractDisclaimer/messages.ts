export const messages = {
	cardTitle: {
		id: "components.ClientContractDisclaimer.ClientContractDisclaimerCard.ClientContractDisclaimerCard.cardTitle",
		defaultMessage: "Contract / Disclaimer",
	},
};

const edit =
	"components.ClientContractDisclaimer.ClientContractDisclaimerEdit.ClientContractDisclaimerEdit" as const;

export const editMessages = {
	title: { id: `${edit}.editContractDisclaimer`, defaultMessage: "Contract / disclaimer" },
	placeholder: { id: `${edit}.placeholder`, defaultMessage: "Description" },
	saveButtonLabel: { id: `${edit}.saveButtonLabel`, defaultMessage: "Save" },
	removeText: { id: `${edit}.removeText`, defaultMessage: "Remove contract / disclaimer" },
	removeConfirmTitle: {
		id: `${edit}.removeConfirmTitle`,
		defaultMessage: "Are you sure you want to remove this contract / disclaimer?",
	},
	removeConfirmMessage: {
		id: `${edit}.removeConfirmMessage`,
		defaultMessage: "This will be permanently deleted.",
	},
	serverValidationError: {
		id: `${edit}.serverValidationError`,
		defaultMessage: "Unable to save contract / disclaimer",
	},
};
