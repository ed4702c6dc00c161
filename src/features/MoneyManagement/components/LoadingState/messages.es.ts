const id = "features.MoneyManagement.components.LoadingState";

export default {
	[`${id}.loading`]: "Cargando",
};
