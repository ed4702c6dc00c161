import { useFetchLatestMoneyManagementAccount } from "../../hooks/useFetchLatestMoneyManagementAccount";
import { MoveMoney } from "./MoveMoney";

/** Sends money from the business's account to a bank account outside. */
export function MoveMoneyLoader() {
	const { account } = useFetchLatestMoneyManagementAccount();
	return <MoveMoney moneyManagementAccount={account} />;
}
