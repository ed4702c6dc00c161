import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/**
 * How much the phone's own bar covers of a screen without tabs below it. An Android's three buttons take every press
 * there: the last row of a list has to come out from under them.
 */
export function useCoveredByPhone(): number {
	const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
	const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
	return isInTabs ? 0 : bottom;
}
