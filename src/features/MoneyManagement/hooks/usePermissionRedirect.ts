import { CommonActions, useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";
import { showMoneyScreenUnavailable } from "@/features/Home";
import {
	FLAT_NAV_QUOTES_ROUTE,
	FLAT_NAV_QUOTES_TAB_ROUTE,
	HOME_ROUTE,
	HOME_TAB_ROUTE,
	MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE,
	open,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";

/** The toast should appear after the start screen has slid in. */
const TOAST_DELAY_MS = 1000;

interface Session {
	navigate: typeof open;
	canViewFlattenedNav: boolean;
}

/** Opens the user's start screen. */
export function navigateToTargetBySession({ navigate, canViewFlattenedNav }: Session): void {
	if (canViewFlattenedNav) navigate(FLAT_NAV_QUOTES_TAB_ROUTE, { screen: FLAT_NAV_QUOTES_ROUTE });
	else navigate(HOME_TAB_ROUTE, { screen: HOME_ROUTE });
}

/**
 * Redirects users who may not see a money screen, and returns true while it must show nothing. A user who came
 * by a link gets the start screen and a toast. The money screen is removed: otherwise it could redirect them
 * again later, when their rights are refetched.
 */
export function usePermissionRedirect({
	allowOnlyAccountOwner,
}: {
	allowOnlyAccountOwner: boolean;
}): boolean {
	const navigation = useNavigation();
	const route = useRoute();
	const isFocused = useIsFocused();
	const canViewFlattenedNav = useContext(SessionContext).session?.canViewFlattenedNav === true;
	const flagStatus = useFlags().flagStatus(FLAGS.BriskoMoneyAlpha);
	const { account, hasServiceResponded } = useAccountContext();
	const { accountOwner } = useUserContext().user;

	const mayViewScreen = account.briskoPaymentsEnabled && (accountOwner || !allowOnlyAccountOwner);
	const isBlocked = flagStatus !== "on" || !mayViewScreen;
	const isRedirectDue = isBlocked && flagStatus !== undefined && hasServiceResponded;
	const hasRedirectedRef = useRef(false);
	useEffect(() => {
		if (!isRedirectDue || !isFocused || hasRedirectedRef.current) return;
		hasRedirectedRef.current = true;
		const navigationState = navigation.getState();
		const otherRoutes = navigationState?.routes.filter(({ key }) => key !== route.key) ?? [];
		navigateToTargetBySession({ navigate: open, canViewFlattenedNav });
		if (navigationState && otherRoutes.length) {
			navigation.dispatch({
				...CommonActions.reset({
					...navigationState,
					routes: otherRoutes,
					index: otherRoutes.length - 1,
				}),
				target: navigationState.key,
			});
		}
		const isCardActivation = route.name === MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE;
		setTimeout(() => showMoneyScreenUnavailable(isCardActivation), TOAST_DELAY_MS);
	}, [isRedirectDue, isFocused, navigation, route, canViewFlattenedNav]);
	return isBlocked;
}
