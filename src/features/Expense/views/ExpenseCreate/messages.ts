const id = "features.Expense.views.ExpenseCreate" as const;

export const messages = {
	ExpenseCreate: { id: `${id}.ExpenseCreate`, defaultMessage: "New Expense" },
	saveExpenseSuccessPrompt: {
		id: `${id}.saveExpenseSuccessPrompt`,
		defaultMessage: "Expense saved successfully",
	},
	saveExpenseErrorTitle: {
		id: `${id}.saveExpenseErrorTitle`,
		defaultMessage: "Expense cannot be saved",
	},
	receiptUploadFailure: {
		id: `${id}.receiptUploadFailure`,
		defaultMessage: "Receipt upload failed. Attempt upload again or save without receipt",
	},
	mayBeSaved: {
		id: `${id}.mayBeSaved`,
		defaultMessage: "This expense may already be saved. Check it in your web browser.",
	},
	cancelSaveAgain: { id: `${id}.cancelSaveAgain`, defaultMessage: "Cancel" },
	saveAgain: { id: `${id}.saveAgain`, defaultMessage: "Save Again" },
};
