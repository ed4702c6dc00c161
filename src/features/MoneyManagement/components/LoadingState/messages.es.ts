const id = "features.MoneyManagement.components.LoadingState";

export default {
	[`${id}.loadingCardActivation`]: "Estamos activando tu tarjeta",
};
