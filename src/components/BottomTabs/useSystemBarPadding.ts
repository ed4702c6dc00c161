import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ROUTES_WITHOUT_BOTTOM_TABS } from "@/navigation/routes";

/**
 * The height that the phone's own bar covers on a screen without tabs. On Android its three buttons take all
 * presses there, so the last row of a list must scroll clear of them.
 */
export function useSystemBarPadding(): number {
	const route = useContext(NavigationRouteContext)?.name;
	const isWithoutTabs = ROUTES_WITHOUT_BOTTOM_TABS.some((name) => name === route);
	const isInTabs = useContext(BottomTabBarHeightContext) !== undefined && !isWithoutTabs;
	const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
	return isInTabs ? 0 : bottom;
}
