import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useRunWhenFocused } from "@/hooks/useRunWhenFocused";
import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	open,
} from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { useLatest } from "@/utils/useLatest";
import { hasViewedScreen, type SetUpStatus, useSetUpRefreshContext } from "../../context";
import type { OnboardingSetup, SetUpOrigin } from "../../params";
import { navigateFromStripeBanner, navigateFromStripeToDo } from "./navigateFromStripe";

interface Options extends Pick<OnboardingSetup, "returnUrl"> {
	/** The URL that the page opens when it has expired. */
	reAuthUrl: string;
	origin: SetUpOrigin;
	navigateToNextStep: (confirmedStatus: Partial<SetUpStatus>) => Promise<void>;
}

/**
 * Decides for each URL whether the card processor's page may open it. Two URLs end the page instead: the next
 * screen opens, once, as soon as the service knows the result.
 */
export function useWebViewShouldLoadAndNavigate(options: Options) {
	const navigation = useNavigation();
	const { uuid } = useUserContext().user;
	const { refetchSetUpData } = useSetUpRefreshContext();
	const runWhenFocused = useRunWhenFocused();
	const latestOptionsRef = useLatest(options);

	const [leavePage, isLeavingPage] = useOneAtATime(async () => {
		const status = await refetchSetUpData();
		await new Promise<void>(runWhenFocused);
		const { origin, navigateToNextStep } = latestOptionsRef.current;
		const hasViewedChargesEnabled = hasViewedScreen(BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, uuid);
		if (origin.fromBannerAction && origin.fromBannerReturnRoute)
			navigateFromStripeBanner(status, navigation, hasViewedChargesEnabled, origin);
		else if (origin.fromStripeToDo && origin.fromStripeToDoReturnRoute)
			navigateFromStripeToDo(status, navigation, hasViewedChargesEnabled, origin);
		else if (status.acceptedTos) await navigateToNextStep(status);
		else open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE);
	});

	const mayOpen = useCallback(
		(url: string): boolean => {
			const { returnUrl, reAuthUrl } = latestOptionsRef.current;
			const isLastUrl = url.includes(returnUrl) || url.includes(reAuthUrl);
			if (!isLastUrl) return true;
			leavePage().catch(async (error) => {
				recordError(error);
				await new Promise<void>(runWhenFocused);
				open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE);
			});
			return false;
		},
		[leavePage, runWhenFocused],
	);
	return { mayOpen, isLeavingPage };
}
