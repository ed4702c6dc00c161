/*
 * Connects the route to the card form: the preselected user comes from the route parameters, the
 * team and the billing address from two queries. The form is rendered without waiting for either
 * query, so both props are undefined until their data arrives.
 */
import { useParams } from "@/navigation/routes";
import { useBriskoPaymentsManagedAccountAddressQuery } from "../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import { useUsersEligibleForCardsQuery } from "../../hooks/useUsersEligibleForCardsQuery";
import { IssueCard } from "./IssueCard";

export function IssueCardLoader() {
	const { userId } = useParams("MoneyManagementIssueCard");
	const addressQuery = useBriskoPaymentsManagedAccountAddressQuery();
	const usersQuery = useUsersEligibleForCardsQuery();
	// Resolves to undefined, not null, if the response has no account or address.
	const fetchBillingAddress = async () => {
		const { data } = await addressQuery.refetch();
		return data?.briskoPaymentsManagedAccount?.address ?? undefined;
	};
	return (
		<IssueCard
			selectedUserId={userId}
			usersEligibleForCard={usersQuery.data?.moneyManagementUsersEligibleForCards.nodes}
			billingAddress={addressQuery.data?.briskoPaymentsManagedAccount?.address ?? undefined}
			fetchBillingAddress={fetchBillingAddress}
		/>
	);
}
