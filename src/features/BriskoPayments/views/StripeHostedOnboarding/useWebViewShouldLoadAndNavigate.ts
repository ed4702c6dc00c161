import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useRunWhenFocused } from "@/hooks/useRunWhenFocused";
import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	open,
} from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { useLatest } from "@/utils/useLatest";
import { hasViewedScreen, type SetUpStatus, useSetUpRefreshContext } from "../../context";
import { closeParentNavigator, openPaymentsHome, startWith } from "../../navigation";
import type { OnboardingSetup, SetUpOrigin } from "../../params";

type Navigation = Parameters<typeof startWith>[0];

/** Continues after the card processor's page, if the user came from a banner or a push notification. */
export function navigateFromStripeBanner(
	status: Partial<SetUpStatus>,
	navigation: Navigation,
	hasViewedChargesEnabled: boolean,
	origin: SetUpOrigin,
): void {
	const needsBank = status.acceptedTos && !status.bankAccountConnected;
	if (needsBank && !hasViewedChargesEnabled)
		startWith(navigation, BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, origin);
	else closeParentNavigator(navigation, origin);
}

/** Continues after the card processor's page, if the user came from a to-do. */
export function navigateFromStripeToDo(
	status: Partial<SetUpStatus>,
	navigation: Navigation,
	hasViewedChargesEnabled: boolean,
	origin: SetUpOrigin,
): void {
	if (!status.acceptedTos) closeParentNavigator(navigation, origin);
	else if (status.bankAccountConnected) openPaymentsHome(navigation);
	else
		startWith(
			navigation,
			hasViewedChargesEnabled
				? BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE
				: BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
			origin,
		);
}

interface Options extends Pick<OnboardingSetup, "returnUrl"> {
	/** The URL that the page opens when it has expired. */
	reAuthUrl: string;
	origin: SetUpOrigin;
	navigateToNextStep: (confirmed: Partial<SetUpStatus>) => Promise<void>;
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
	const latest = useLatest(options);

	const [handBack, isHandingBack] = useOneAtATime(async () => {
		const status = await refetchSetUpData();
		await new Promise<void>(runWhenFocused);
		const { origin, navigateToNextStep } = latest.current;
		const hasViewed = hasViewedScreen(BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, uuid);
		if (origin.fromBannerAction && origin.fromBannerReturnRoute)
			return navigateFromStripeBanner(status, navigation, hasViewed, origin);
		if (origin.fromStripeToDo && origin.fromStripeToDoReturnRoute)
			return navigateFromStripeToDo(status, navigation, hasViewed, origin);
		if (status.acceptedTos) return navigateToNextStep(status);
		open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE);
	});

	const mayOpen = useCallback(
		(url: string): boolean => {
			const { returnUrl, reAuthUrl } = latest.current;
			if (!url.includes(returnUrl) && !url.includes(reAuthUrl)) return true;
			handBack().catch(async (error) => {
				recordError(error);
				await new Promise<void>(runWhenFocused);
				open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE);
			});
			return false;
		},
		[handBack, runWhenFocused],
	);
	return { mayOpen, isHandingBack };
}
