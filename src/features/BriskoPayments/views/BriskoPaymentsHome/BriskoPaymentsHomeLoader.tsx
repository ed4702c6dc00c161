import { StackActions, useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useBPayGlobalMessagesQuery } from "@/components/BriskoPaymentsTopBanner";
import { Loading } from "@/components/LoadAndError";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_LANDING_SCREEN_ROUTE,
	BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
	type ParamsOf,
	useParams,
} from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import {
	briskoPaymentsSetupIsComplete,
	hasViewedScreen,
	markScreenAsVisited,
	useSetUpContext,
	useSetUpRefreshContext,
} from "../../context";
import { useBriskoPaymentsManagedAccountQuery } from "../../hooks/useBriskoPaymentsManagedAccountQuery";
import { useBriskoPaymentsPayoutsAndStatusQuery } from "../../hooks/useBriskoPaymentsPayoutsAndStatusQuery";
import { originOf, SetUpHeader } from "../../navigation";
import { BriskoPaymentsHome } from "./BriskoPaymentsHome";

/**
 * Shows the cached data at once and refetches it. Only a fresh status opens another screen: the introduction if
 * payments aren't set up, or a welcome, shown once, if they were set up on a phone.
 */
export function BriskoPaymentsHomeLoader() {
	const navigation = useNavigation();
	const isFocused = useIsFocused();
	const params: Partial<ParamsOf<"BriskoPaymentsHome">> = useParams("BriskoPaymentsHome");
	const { uuid } = useUserContext().user;
	const status = useSetUpContext();
	const { error: statusError, refetchOnce } = useSetUpRefreshContext();
	const payouts = useBriskoPaymentsPayoutsAndStatusQuery();
	const account = useBriskoPaymentsManagedAccountQuery();
	const globalMessages = useBPayGlobalMessagesQuery();
	// Preloads the settings page, after the first answer: all together would need a second request.
	const [isAnswered, setIsAnswered] = useState(false);
	if (!isAnswered && !payouts.loading) setIsAnswered(true);
	useBriskoPaymentsSettings({ skip: !isAnswered });
	const refetch = () =>
		Promise.all([
			payouts.refetch(),
			account.refetch(),
			globalMessages.getGlobalBannerMessages(),
			refetchOnce(),
		]);
	useRefetchOnFocus({ refetch, hasResult: !payouts.loading && !account.loading });

	const isKnown = status.acceptedTos !== undefined;
	const isComplete = briskoPaymentsSetupIsComplete(status);
	const hasViewedHome = hasViewedScreen(BRISKO_PAYMENTS_HOME_ROUTE, uuid);
	const mayBeNew = !params.shouldIgnoreLandingScreen && !hasViewedHome;
	const managed = account.data?.briskoPaymentsManagedAccount;
	const isWelcomeDue =
		isComplete &&
		!account.loading &&
		managed?.pendingVerification !== true &&
		managed?.chargesEnabled === true &&
		managed.connectedAccountOriginPlatform === "brisko_mobile" &&
		!hasViewedScreen(BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE, uuid);
	const due =
		(mayBeNew && isKnown && !isComplete && BRISKO_PAYMENTS_LANDING_SCREEN_ROUTE) ||
		(isWelcomeDue && BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE) ||
		undefined;
	useEffect(() => {
		if (due && isFocused) navigation.dispatch(StackActions.replace(due, originOf(params)));
	}, [due, isFocused, navigation, params]);
	useEffect(() => {
		if (isComplete && !due) markScreenAsVisited(BRISKO_PAYMENTS_HOME_ROUTE, uuid);
	}, [isComplete, due, uuid]);

	const { data } = payouts;
	const failed = [payouts, account, globalMessages].find(({ error }) => error);
	const isUndecided = due !== undefined || (mayBeNew && !isKnown && !statusError);
	return (
		<>
			<SetUpHeader isSideStep />
			{isUndecided ? (
				<Loading />
			) : (
				<BriskoPaymentsHome
					payoutsData={data?.briskoPaymentsPayouts}
					managedAccountData={managed}
					isActive={isComplete && data?.feature?.enabled === true}
					featureDisabled={data !== undefined && data.feature?.enabled !== true}
					isBriskoMoneyPayoutAccount={
						account.data?.moneyManagementAccount?.isPayoutAccount ?? false
					}
					visibleBannerProps={globalMessages.visibleBannerProps()}
					loading={payouts.loading}
					error={failed?.error ?? statusError}
					onRetry={refetch}
				/>
			)}
		</>
	);
}
