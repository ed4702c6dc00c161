import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useUserContext } from "@/providers/User";
import { isNetworkFailure } from "@/utils/network";
import { POSSettings } from "./POSSettings";
import type { PosSettingsUserDetailsDocument } from "./POSSettingsLoader.generated";

const POS_SETTINGS_USER_DETAILS_QUERY: PosSettingsUserDetailsDocument = gql`
	query POSSettingsUserDetails {
		user {
			...POSSettingsUserDetails
		}
	}
	fragment POSSettingsUserDetails on User {
		id
		isAccountAdmin
	}
`;

/** Shows the cached user first, then the service's response. */
export function POSSettingsLoader() {
	const { user } = useUserContext();
	const isFocused = useIsFocused();
	const query = useQuery(POS_SETTINGS_USER_DETAILS_QUERY, { skip: !isFocused });
	const { error, loading } = query;
	const data = query.data ?? query.previousData;
	const isUserCached = Boolean(user.id);
	// Offline, the app's own banner says so, and the list still shows.
	const isOfflineWithCachedUser = isUserCached && isNetworkFailure(error);
	return (
		<>
			<NavigationHeader showBriskoAiIcon={false} />
			<POSSettings
				isAccountAdmin={data?.user?.isAccountAdmin ?? (user.admin || user.accountOwner)}
				loading={loading && !isUserCached && !data}
				hasError={Boolean(error) && !loading && !isOfflineWithCachedUser}
			/>
		</>
	);
}
