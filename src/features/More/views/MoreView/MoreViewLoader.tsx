import { useQuery } from "@apollo/client/react";
import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import type { InlineLabelColor } from "@/tessaline";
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

	const paymentsLabelColour = usePaymentsLabelColour();

	const hasStoredData = Boolean(user.id || account.name);
	// Offline, the app's own banner says so, and the menu still shows.
	const isShownOffline = hasStoredData && isNetworkFailure(error);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.title)} withoutBackButton />
			<MoreView
				user={{ ...data?.user, isAccountAdmin: user.admin || user.accountOwner }}
				account={{ ...data?.account, name: account.name || data?.account.name }}
				loading={loading && !hasStoredData && !data}
				hasError={Boolean(error) && !loading && !isShownOffline}
				briskoPaymentsActionRequiredLabelColour={paymentsLabelColour}
			/>
		</>
	);
}

/** Whether the business still has to do something to get paid. Fetched each time the menu is opened. */
function usePaymentsLabelColour(): InlineLabelColor | undefined {
	const { shouldShow: areRequirementsDue, fetchCTAData: fetchRequirementsDue } = useCallToAction(
		CallToActionName.REQUIRED_ACTION_BRISKO_PAYMENTS_REQUIREMENTS_DUE,
	);
	const { shouldShow: isSetupMissing, fetchCTAData: fetchSetupMissing } = useCallToAction(
		CallToActionName.REQUIRED_ACTION_BRISKO_PAYMENTS_SETUP,
	);
	useFocusEffect(
		useCallback(() => {
			void fetchRequirementsDue();
			void fetchSetupMissing();
		}, [fetchRequirementsDue, fetchSetupMissing]),
	);
	if (areRequirementsDue) return "red";
	return isSetupMissing ? "yellow" : undefined;
}
