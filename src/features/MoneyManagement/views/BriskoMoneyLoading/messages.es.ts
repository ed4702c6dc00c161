const id = "features.MoneyManagement.views.BriskoMoneyLoading";

export default {
	[`${id}.pageTitle`]: "Dinero",
};
