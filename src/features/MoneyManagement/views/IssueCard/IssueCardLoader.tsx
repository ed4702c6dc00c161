import { useParams } from "@/navigation/routes";
import { useBriskoPaymentsManagedAccountAddressQuery } from "../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import { useUsersEligibleForCardsQuery } from "../../hooks/useUsersEligibleForCardsQuery";
import { IssueCard } from "./IssueCard";

export function IssueCardLoader() {
	const { userId } = useParams("MoneyManagementIssueCard");
	const address = useBriskoPaymentsManagedAccountAddressQuery();
	const users = useUsersEligibleForCardsQuery();
	return (
		<IssueCard
			selectedUserId={userId}
			usersEligibleForCard={users.data?.moneyManagementUsersEligibleForCards.nodes}
			billingAddress={address.data?.briskoPaymentsManagedAccount?.address ?? undefined}
			fetchBillingAddress={async () =>
				(await address.refetch()).data?.briskoPaymentsManagedAccount?.address ?? undefined
			}
		/>
	);
}
