import { useQuery } from "@apollo/client/react";
import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { isNetworkFailure } from "@/utils/network";
import { ACCOUNT_AND_USER_DETAILS_QUERY } from "./documents";
import { MoreView } from "./MoreView";
import { messages } from "./messages";

/** Shows the menu from stored data. The service adds the logo and the last entries. */
export function MoreViewLoader() {
	const { formatMessage } = useIntl();
	const { user } = useUserContext();
	const { account } = useAccountContext();
	const isFocused = useIsFocused();
	const query = useQuery(ACCOUNT_AND_USER_DETAILS_QUERY, { skip: !isFocused });
	const { error, loading } = query;
	// Keeps the data while another screen slides over this one, since the query is skipped then.
	const data = query.data ?? query.previousData;

	const due = useCallToAction(CallToActionName.REQUIRED_ACTION_BRISKO_PAYMENTS_REQUIREMENTS_DUE);
	const setUp = useCallToAction(CallToActionName.REQUIRED_ACTION_BRISKO_PAYMENTS_SETUP);
	const { fetchCTAData: lookUpDue } = due;
	const { fetchCTAData: lookUpSetUp } = setUp;
	useFocusEffect(
		useCallback(() => {
			void lookUpDue();
			void lookUpSetUp();
		}, [lookUpDue, lookUpSetUp]),
	);

	const isKnown = Boolean(user.id || account.name);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.title)} withoutBackButton />
			<MoreView
				user={{ ...data?.user, isAccountAdmin: user.admin || user.accountOwner }}
				account={{ ...data?.account, name: account.name || data?.account.name }}
				loading={loading && !isKnown && !data}
				// Offline, the app's own banner says so, and the menu still shows.
				hasError={Boolean(error) && !loading && !(isKnown && isNetworkFailure(error))}
				briskoPaymentsActionRequiredLabelColour={
					due.shouldShow ? "red" : setUp.shouldShow ? "yellow" : undefined
				}
			/>
		</>
	);
}
