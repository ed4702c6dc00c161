const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyInitialState";

export default {
	[`${id}.linkNewAccountButtonLabel`]: "Vincular otra cuenta",
	[`${id}.linkAccountButtonLabel`]: "Vincular cuenta",
	[`${id}.errorTitle`]: "Algo salió mal",
	[`${id}.errorMessage`]: "Vuelve a intentarlo",
	[`${id}.primaryButtonLabel`]: "Continuar",
	[`${id}.components.MoveMoneyAccountSelection.accountSelectionTitle`]: "A",
	[`${id}.components.MoveMoneyEmptyState.linkAccountMessageDescription`]:
		"Vincula una cuenta para mover dinero",
	[`${id}.components.MoveMoneyEmptyState.linkAccountMessageTitle`]: "No hay cuentas vinculadas",
};
