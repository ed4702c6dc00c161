const id =
	"features.MoneyManagement.views.IssueCard.components.CardDetailsForm.components.FormContent.components.SpendingControls.components.SpendingCategoriesSelectionInput";

export default {
	[`${id}.spendingCategoriesSelectionTitle`]: "Categorías de gasto permitidas",
	[`${id}.allSpendingCategoriesSelectedDisplayText`]: "Todos los comercios",
};
