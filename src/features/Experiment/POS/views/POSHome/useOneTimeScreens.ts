import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import {
	open,
	POS_PAYMENTS_READY_ROUTE,
	POS_PAYMENTS_SET_UP_STACK_ROUTE,
	POS_WELCOME_ROUTE,
} from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";
import {
	PlaidSetupState,
	type SetupProgress,
	StripeSetupState,
} from "../../hooks/useSetupProgressState";

/** Opens a screen once, if the service offers it and this screen is focused. */
function useOpenOneTimeScreen(
	id: CallToActionName,
	isDue: boolean,
	openScreen: () => void,
	source?: string,
) {
	const { shouldShow, loading, fetchCTAData } = useCallToAction(id, source);
	const isFocused = useIsFocused();
	const hasShown = useRef(false);
	const latestOpenScreenRef = useLatest(openScreen);
	useEffect(() => {
		if (isDue) void fetchCTAData();
	}, [isDue, fetchCTAData]);
	useEffect(() => {
		if (!isDue || !isFocused || loading || !shouldShow || hasShown.current) return;
		hasShown.current = true;
		latestOpenScreenRef.current();
	}, [isDue, isFocused, loading, shouldShow]);
}

export const usePOSPaymentsReadyNavigation = ({ stripe, plaid }: SetupProgress): void =>
	useOpenOneTimeScreen(
		CallToActionName.POS_PAYMENTS_READY_CTA,
		stripe === StripeSetupState.COMPLETE && plaid === PlaidSetupState.COMPLETE,
		() => open(POS_PAYMENTS_SET_UP_STACK_ROUTE, { screen: POS_PAYMENTS_READY_ROUTE }),
	);

export const usePOSWelcomeNavigation = (): void =>
	useOpenOneTimeScreen(
		CallToActionName.MOBILE_POS_APP_WELCOME_VIEW,
		true,
		() => open(POS_WELCOME_ROUTE),
		"POS Home",
	);
