import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useUserContext } from "@/providers/User";
import { isNetworkFailure } from "@/utils/network";
import { POSSettings } from "./POSSettings";
import type {
	PosSettingsUserDetailsQuery,
	PosSettingsUserDetailsQueryVariables,
} from "./POSSettingsLoader.generated";

const POS_SETTINGS_USER_DETAILS_QUERY: TypedDocumentNode<
	PosSettingsUserDetailsQuery,
	PosSettingsUserDetailsQueryVariables
> = gql`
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

const Nothing = () => null;

/** Draws from what the phone knows of the person; the service has the last word. */
export function POSSettingsLoader() {
	const { user } = useUserContext();
	const isFocused = useIsFocused();
	const query = useQuery(POS_SETTINGS_USER_DETAILS_QUERY, { skip: !isFocused });
	const { error, loading } = query;
	const data = query.data ?? query.previousData;
	const isKnown = Boolean(user.id);
	return (
		<>
			<NavigationHeader action={Nothing} />
			<POSSettings
				isAccountAdmin={data?.user?.isAccountAdmin ?? (user.admin || user.accountOwner)}
				loading={loading && !isKnown && !data}
				// Without a network the app says so by itself, and the list is there all the same.
				hasError={Boolean(error) && !loading && !(isKnown && isNetworkFailure(error))}
			/>
		</>
	);
}
