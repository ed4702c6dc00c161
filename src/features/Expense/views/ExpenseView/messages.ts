const id = "features.Expense.views.ExpenseView" as const;
const header = `${id}.components.ExpenseHeaderCard` as const;
const details = `${id}.components.ExpenseDetailsCard` as const;
const receipt = `${id}.components.ReceiptCard` as const;

export const messages = {
	showExpenseTitle: { id: `${id}.showExpenseTitle`, defaultMessage: "Expense" },
	loading: { id: `${id}.loading`, defaultMessage: "loading" },
	dateTitle: { id: `${header}.dateTitle`, defaultMessage: "Date" },
	totalTitle: { id: `${header}.totalTitle`, defaultMessage: "Total" },
	reimburseToTitle: { id: `${details}.reimburseToTitle`, defaultMessage: "Reimburse to" },
	accountingCodeTitle: {
		id: `${details}.accountingCodeTitle`,
		defaultMessage: "Accounting code",
	},
	linkedJobTitle: { id: `${details}.linkedJobTitle`, defaultMessage: "Linked job" },
	defaultReimburseTo: { id: `${details}.defaultReimburseTo`, defaultMessage: "Not reimbursable" },
	defaultAccountingCode: { id: `${details}.defaultAccountingCode`, defaultMessage: "No code" },
	defaultLinkedJob: { id: `${details}.defaultLinkedJob`, defaultMessage: "None" },
	receiptTitle: { id: `${receipt}.receiptTitle`, defaultMessage: "Attached receipt" },
	receiptDefaultLabel: {
		id: `${receipt}.receiptDefaultLabel`,
		defaultMessage: "No receipt attached",
	},
};
