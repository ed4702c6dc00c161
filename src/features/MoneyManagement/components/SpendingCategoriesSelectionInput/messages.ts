import type { MessageDescriptor } from "react-intl";

const id =
	"features.MoneyManagement.views.IssueCard.components.CardDetailsForm.components.FormContent.components.SpendingControls.components.SpendingCategoriesSelectionInput";

export const messages = {
	spendingCategoriesSelectionTitle: {
		id: `${id}.spendingCategoriesSelectionTitle`,
		defaultMessage: "Spending categories allowed",
	},
	allSpendingCategoriesSelectedDisplayText: {
		id: `${id}.allSpendingCategoriesSelectedDisplayText`,
		defaultMessage: "All merchants",
	},
} satisfies Record<string, MessageDescriptor>;
