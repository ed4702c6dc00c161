/*
 * Loads the data for the home screen and decides what to show: a loading or error view until there
 * is data, then the header, an error banner and MoneyHome. Several triggers refresh the same data:
 * focus, a pause, a regained connection, a pull and an emitter event. It also turns a requested
 * tab into a route parameter and either opens the route for moving money or explains why that is
 * unavailable.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { MONEY_MANAGEMENT_MOVE_MONEY_ROUTE, open, useParams } from "@/navigation/routes";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { type ContentOverlayHandle, IconButton } from "@/tessaline";
import { useSubscribeToEmitterEvent } from "@/utils/eventEmitter";
import { makeMoneyManagementStoreSelector } from "../../context";
import { useMoveMoneyAvailabilityCheck } from "../../hooks/useMoveMoneyAvailabilityCheck";
import { moneyManagementEmitter } from "../../moneyManagementEmitter";
import { BriskoMoneyLoading } from "../BriskoMoneyLoading";
import { MoveMoneyUnavailableOverlay } from "./components/MoveMoneyUnavailableOverlay";
import { MoneyHome } from "./MoneyHome";
import { messages } from "./messages";
import { MoneyHomeTabScreenName } from "./tabs";
import { useMoneyHomeData } from "./useMoneyHomeData";

/**
 * AddCard resets the flag to undefined after use, which reads as false here.
 */
const useIsCardIssuingDeepLink = makeMoneyManagementStoreSelector(
	({ isCardIssuingDeepLink }) => isCardIssuingDeepLink ?? false,
);

export function MoneyHomeLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation<{ setParams: (params: object) => void }>();
	const { tabScreen } = useParams("MoneyManagement");
	const [isCardIssuingDeepLink] = useIsCardIssuingDeepLink();
	const data = useMoneyHomeData();
	const { account, notLoaded, loading, error, refetch, refetchInPlace } = data;
	const { refreshing, onRefresh } = usePullToRefresh(refetch);

	// Focus and pause use the in-place variant, while the pull, the connection and the event call
	// refetch. The focus hook is also told whether there is a result yet.
	useRefetchOnFocus({ refetch: refetchInPlace, hasResult: !notLoaded });
	useRefetchAfterPause(refetchInPlace);
	useRefetchOnConnection(refetch);
	useSubscribeToEmitterEvent({
		eventEmitter: moneyManagementEmitter,
		listenerKey: "refreshMoneyHome",
		listener: refetch,
	});

	// The tabs follow the route's `screen` parameter, so a requested tab is written there.
	const requestedTab = isCardIssuingDeepLink ? MoneyHomeTabScreenName.CardListTab : tabScreen;
	// Clearing tabScreen in the same call uses the request up, so a later render does not force
	// the user back to that tab. With no request the parameters stay untouched.
	useEffect(() => {
		if (requestedTab) navigation.setParams({ screen: requestedTab, tabScreen: undefined });
	}, [navigation, requestedTab]);

	const unavailableOverlayRef = useRef<ContentOverlayHandle>(null);
	const unavailableReason = useMoveMoneyAvailabilityCheck(account);
	// A reason means that money can't be moved: the overlay then shows it, and the route opens
	// only when there is none.
	const moveMoney = () => {
		if (unavailableReason) unavailableOverlayRef.current?.open();
		else open(MONEY_MANAGEMENT_MOVE_MONEY_ROUTE);
	};

	// Comes after all the hooks, since React needs them to run in the same order on every render.
	// Once data has loaded, an error appears in the banner above the content instead of replacing
	// it.
	if (notLoaded) return <BriskoMoneyLoading loading={loading} error={error} onRetry={refetch} />;
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.pageTitle)}
				withStickyOverviewHeader
				action={
					<IconButton
						name="transfer"
						color="heading"
						accessibilityLabel={formatMessage(messages.moveMoneyAccessibilityLabel)}
						onPress={moveMoney}
					/>
				}
			/>
			<ErrorBanner error={error} onRetry={refetch} hasData />
			<MoneyHome
				balances={{
					availableAmount: account?.availableBalance,
					pendingAmount: account?.balanceOutboundPending,
				}}
				showCardOnWayBanner={data.showCardOnWayBanner}
				transactions={data.groupedData}
				fetchMore={data.fetchMore}
				fetchingMore={data.fetchingMore}
				usersEligibleForCard={data.usersEligibleForCard}
				cardHolders={data.cardHolders}
				isCardIssuingDeepLink={isCardIssuingDeepLink}
				refreshing={refreshing}
				onRefresh={onRefresh}
			/>
			<MoveMoneyUnavailableOverlay ref={unavailableOverlayRef} reason={unavailableReason} />
		</>
	);
}
