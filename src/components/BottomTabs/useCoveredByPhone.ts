import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ROUTES_WITHOUT_BOTTOM_TABS } from "@/navigation/routes";

/**
 * How much the phone's own bar covers of a screen without tabs below it. An Android's three buttons take every press
 * there: the last row of a list has to come out from under them.
 */
export function useCoveredByPhone(): number {
	const route = useContext(NavigationRouteContext)?.name;
	const isWithoutTabs = ROUTES_WITHOUT_BOTTOM_TABS.some((name) => name === route);
	const isInTabs = useContext(BottomTabBarHeightContext) !== undefined && !isWithoutTabs;
	const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
	return isInTabs ? 0 : bottom;
}
