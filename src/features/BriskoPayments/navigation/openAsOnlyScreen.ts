import {
	CommonActions,
	type NavigationProp,
	type NavigationState,
	type ParamListBase,
} from "@react-navigation/native";
import { BRISKO_PAYMENTS_HOME_ROUTE, type RouteName } from "@/navigation/routes";

/** What is needed of the navigation of a set-up screen. */
export type SetUpNavigation = Pick<NavigationProp<ParamListBase>, "dispatch" | "getParent"> & {
	getState(): NavigationState | undefined;
};

/** Makes a screen the only one of the set-up, since the steps before it are completed. */
export const openAsOnlyScreen = (
	navigation: SetUpNavigation,
	name: RouteName,
	params?: object,
): void => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));

export const openPaymentsHome = (navigation: SetUpNavigation): void =>
	openAsOnlyScreen(navigation, BRISKO_PAYMENTS_HOME_ROUTE, { shouldIgnoreLandingScreen: true });
