const id = "features.MoneyManagement.components.ErrorStatus";

export default {
	[`${id}.buttonLabel`]: "Reintentar",
};
