import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useAccountContext } from "@/providers/Account";
import { useEncodedUserId } from "@/providers/User";
import { ACCOUNT_DETAILS_QUERY, USER_FRANCHISE_QUERY } from "./documents";
import { messages } from "./messages";
import { SwitchFranchiseView } from "./SwitchFranchiseView";

/** The user's businesses. */
export function SwitchFranchiseViewLoader() {
	const { formatMessage } = useIntl();
	const userId = useEncodedUserId();
	const { account } = useAccountContext();
	const accountQuery = useQuery(ACCOUNT_DETAILS_QUERY, { fetchPolicy: "cache-and-network" });
	const userQuery = useQuery(USER_FRANCHISE_QUERY, { fetchPolicy: "cache-and-network" });
	const aliases = userQuery.data?.user?.aliasInformation?.aliases;

	return (
		<>
			{/* No assistant here: the business must not change during a conversation. */}
			<NavigationHeader
				title={formatMessage(messages.switchFranchiseTitle)}
				showBriskoAiIcon={false}
			/>
			<LoadAndError
				loading={userQuery.loading && !aliases}
				error={aliases ? undefined : userQuery.error}
				onRetry={userQuery.refetch}
			/>
			{aliases ? (
				<SwitchFranchiseView
					accountName={accountQuery.data?.account.name ?? account.name}
					userId={userId}
					userAliases={aliases}
				/>
			) : null}
		</>
	);
}
