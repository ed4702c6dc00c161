import { CommonActions, useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";
import { tellOfMoneyScreen } from "@/features/Home";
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

/** The toast must not go by while the start screen is still sliding in. */
const TOAST_DELAY = 1000;

interface Session {
	navigate: typeof open;
	canViewFlattenedNav: boolean;
}

/** Opens the person's own start screen. */
export function navigateToTargetBySession({ navigate, canViewFlattenedNav }: Session): void {
	if (canViewFlattenedNav) navigate(FLAT_NAV_QUOTES_TAB_ROUTE, { screen: FLAT_NAV_QUOTES_ROUTE });
	else navigate(HOME_TAB_ROUTE, { screen: HOME_ROUTE });
}

/**
 * Keeps out of a money screen whoever may not see it: true as long as the screen must show nothing. A link
 * that led such a person here ends on his start screen, with a word about it, and leaves no trace: nothing
 * may tear him out of his work when his rights are fetched again later.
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
	const flag = useFlags().flagStatus(FLAGS.BriskoMoneyAlpha);
	const { account, hasAnswered } = useAccountContext();
	const { accountOwner } = useUserContext().user;

	const mayLook = account.briskoPaymentsEnabled && (accountOwner || !allowOnlyAccountOwner);
	const isBlocked = flag !== "on" || !mayLook;
	const isRefused = isBlocked && flag !== undefined && hasAnswered;
	const hasLeft = useRef(false);
	useEffect(() => {
		if (!isRefused || !isFocused || hasLeft.current) return;
		hasLeft.current = true;
		const state = navigation.getState();
		const others = state?.routes.filter(({ key }) => key !== route.key) ?? [];
		navigateToTargetBySession({ navigate: open, canViewFlattenedNav });
		if (state && others.length) {
			navigation.dispatch({
				...CommonActions.reset({ ...state, routes: others, index: others.length - 1 }),
				target: state.key,
			});
		}
		const isCardActivation = route.name === MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE;
		setTimeout(() => tellOfMoneyScreen(isCardActivation), TOAST_DELAY);
	}, [isRefused, isFocused, navigation, route, canViewFlattenedNav]);
	return isBlocked;
}
