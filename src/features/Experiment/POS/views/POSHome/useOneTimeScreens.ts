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

interface OneTimeScreen {
	/** Under this name, the service counts how often the screen was shown. */
	callToAction: CallToActionName;
	isDue: boolean;
	openScreen: () => void;
	/** For analytics: where the screen was opened from. */
	source?: string;
}

/** Opens a screen once, if the service offers it and this screen is focused. */
function useOpenOneTimeScreen({ callToAction, isDue, openScreen, source }: OneTimeScreen): void {
	const { shouldShow, loading, fetchCTAData } = useCallToAction(callToAction, source);
	const isFocused = useIsFocused();
	const hasOpenedRef = useRef(false);
	const latestOpenScreenRef = useLatest(openScreen);
	useEffect(() => {
		if (isDue) void fetchCTAData();
	}, [isDue, fetchCTAData]);
	useEffect(() => {
		if (!isDue || !isFocused || loading || !shouldShow || hasOpenedRef.current) return;
		hasOpenedRef.current = true;
		latestOpenScreenRef.current();
	}, [isDue, isFocused, loading, shouldShow]);
}

export const usePOSPaymentsReadyNavigation = ({ stripe, plaid }: SetupProgress): void =>
	useOpenOneTimeScreen({
		callToAction: CallToActionName.POS_PAYMENTS_READY_CTA,
		isDue: stripe === StripeSetupState.COMPLETE && plaid === PlaidSetupState.COMPLETE,
		openScreen: () => open(POS_PAYMENTS_SET_UP_STACK_ROUTE, { screen: POS_PAYMENTS_READY_ROUTE }),
	});

export const usePOSWelcomeNavigation = (): void =>
	useOpenOneTimeScreen({
		callToAction: CallToActionName.MOBILE_POS_APP_WELCOME_VIEW,
		isDue: true,
		openScreen: () => open(POS_WELCOME_ROUTE),
		source: "POS Home",
	});
