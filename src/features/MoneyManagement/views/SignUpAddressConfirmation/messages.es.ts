const id = "features.MoneyManagement.views.SignUpAddressConfirmation";

export default {
	[`${id}.pageTitle`]: "Dinero",
	[`${id}.errorTitle`]: "Algo salió mal",
	[`${id}.errorMessage`]: "Vuelve a intentarlo",
};
