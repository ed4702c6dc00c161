const id = "features.MoneyManagement.views.MoneyWebViewModal";

export default {
	[`${id}.updateError`]: "Algo salió mal",
};
