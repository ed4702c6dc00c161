const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneySelectACHSubmissionType";

export default {
	[`${id}.primaryButtonLabel`]: "Continuar",
	[`${id}.standardACHRadioTitle`]: "Transferencia ACH estándar",
	[`${id}.standardACHRadioMessage`]: "Llegará en unos dos días hábiles",
	[`${id}.expressACHRadioTitle`]: "Transferencia ACH exprés",
	[`${id}.expressACHRadioMessage`]: "Llegará como muy tarde el próximo día hábil",
	[`${id}.expressFee`]: "{expressFeePercentage} % de comisión",
};
