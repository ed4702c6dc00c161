const id = "features.Expense.components" as const;

export const messages = {
	title: { id: `${id}.ExpenseDetailsInput.title`, defaultMessage: "Title" },
	titleRequiredError: {
		id: `${id}.ExpenseDetailsInput.titleRequiredError`,
		defaultMessage: "Enter an expense title",
	},
	characterLimitError: {
		id: `${id}.ExpenseDetailsInput.characterLimitError`,
		defaultMessage: "Enter a title less than 255 characters",
	},
	description: { id: `${id}.ExpenseDetailsInput.description`, defaultMessage: "Description" },
	total: { id: `${id}.ExpenseDetailsInput.total`, defaultMessage: "Total" },
	negativeNumberError: {
		id: `${id}.ExpenseDetailsInput.negativeNumberError`,
		defaultMessage: "Enter a positive amount",
	},
	totalAmountLimitError: {
		id: `${id}.ExpenseDetailsInput.totalAmountLimitError`,
		defaultMessage: "Total cannot exceed 999,999.99",
	},
	reimburseTo: { id: `${id}.ReimbursableSelect.selectLabel`, defaultMessage: "Reimburse to" },
	reimburseToA11yLabel: {
		id: `${id}.ReimbursableSelect.selectA11yLabel`,
		defaultMessage: "Select from list of activated users",
	},
	notReimbursable: {
		id: `${id}.ReimbursableSelect.selectDefault`,
		defaultMessage: "Not reimbursable",
	},
	accountingCode: {
		id: `${id}.AccountingCodeSelect.selectLabel`,
		defaultMessage: "Accounting code",
	},
	accountingCodeA11yLabel: {
		id: `${id}.AccountingCodeSelect.selectA11yLabel`,
		defaultMessage: "Select from list of accounting codes",
	},
	noAccountingCode: { id: `${id}.AccountingCodeSelect.selectDefault`, defaultMessage: "None" },
	emptyAccountingCodes: {
		id: `${id}.AccountingCodeSelect.emptyAccountingCodes`,
		defaultMessage: "No accounting codes found. To add codes, use Brisko in your web browser",
	},
	linkedJob: { id: `${id}.SelectedLinkedJob.linkedJob`, defaultMessage: "Linked job" },
	changeJob: { id: `${id}.SelectedLinkedJob.changeJob`, defaultMessage: "Change linked job" },
	removeJob: { id: `${id}.SelectedLinkedJob.removeJob`, defaultMessage: "Remove linked job" },
	removeLinkedJobTitle: {
		id: `${id}.SelectedLinkedJob.removeLinkedJobTitle`,
		defaultMessage: "Remove linked job?",
	},
	removeLinkedJobExplanation: {
		id: `${id}.SelectedLinkedJob.removeLinkedJobExplanation`,
		defaultMessage: "This will remove the linked job from the expense",
	},
	cancelLabel: { id: `${id}.SelectedLinkedJob.cancelLabel`, defaultMessage: "Cancel" },
	removeLabel: { id: `${id}.SelectedLinkedJob.removeLabel`, defaultMessage: "Remove" },
	attachReceiptHeader: {
		id: `${id}.ReceiptUploadCard.attachReceiptHeader`,
		defaultMessage: "Attach receipt",
	},
	cancelUploadHeader: {
		id: `${id}.ReceiptUploadCard.cancelUploadHeader`,
		defaultMessage: "Remove receipt",
	},
	cancelUploadBody: {
		id: `${id}.ReceiptUploadCard.cancelUploadBody`,
		defaultMessage: "This will remove the attached receipt from your form",
	},
	cancelUploadConfirm: {
		id: `${id}.ReceiptUploadCard.cancelUploadConfirm`,
		defaultMessage: "Remove",
	},
	cancelUploadCancel: {
		id: `${id}.ReceiptUploadCard.cancelUploadCancel`,
		defaultMessage: "Cancel",
	},
	loadFailTitle: {
		id: `${id}.ExpenseErrorFeedback.loadFailTitle`,
		defaultMessage: "Something went wrong",
	},
	loadFailDescription: {
		id: `${id}.ExpenseErrorFeedback.loadFailDescription`,
		defaultMessage: "Could not load content. Refresh to try again.",
	},
	refreshLabel: { id: `${id}.ExpenseErrorFeedback.refreshLabel`, defaultMessage: "Refresh" },
	offlineTitle: {
		id: `${id}.ExpenseErrorFeedback.offlineTitle`,
		defaultMessage: "Currently offline",
	},
	offlineDescription: {
		id: `${id}.ExpenseErrorFeedback.offlineDescription`,
		defaultMessage: "Network is unavailable. Check your internet connection.",
	},
};
