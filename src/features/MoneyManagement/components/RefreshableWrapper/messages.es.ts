const id = "features.MoneyManagement.components.RefreshableWrapper";

export default {
	[`${id}.refreshing`]: "Actualizando",
};
