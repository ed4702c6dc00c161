export {
	MoneyManagementContext,
	MoneyManagementProvider,
	useMoneyManagementContext,
	useMoneyManagementSplitTreatment,
} from "./MoneyManagementProvider";
export {
	makeMoneyManagementStoreSelector,
	useSetMoneyManagementStore,
} from "./moneyManagementStore";
