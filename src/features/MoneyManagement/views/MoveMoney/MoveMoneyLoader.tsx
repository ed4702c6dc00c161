import { useStripeProviderContextQuery } from "@/hooks/useStripeProviderContextQuery";
import { useFetchLatestMoneyManagementAccount } from "../../hooks/useFetchLatestMoneyManagementAccount";
import { MoveMoney } from "./MoveMoney";

/** Sends money from the business's account to a bank account outside. */
export function MoveMoneyLoader() {
	const { data } = useStripeProviderContextQuery();
	const { account } = useFetchLatestMoneyManagementAccount();
	const { publishableKey, stripeAccountId } = data?.stripeProviderContext ?? {};
	return (
		<MoveMoney
			moneyManagementAccount={account}
			processor={
				publishableKey && stripeAccountId ? { publishableKey, stripeAccountId } : undefined
			}
		/>
	);
}
