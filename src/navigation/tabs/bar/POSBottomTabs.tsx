/*
 * Connects the shared tab bar to the point of sale's navigator and opens the pressed tab's route
 * with its first screen.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { memo, useContext } from "react";
import { BottomTabVisibilityContext } from "@/components/BottomTabs";
import { open } from "@/navigation/routes";
import { TabBar } from "./TabBar";
import type { BottomTabItem } from "./types";

interface Props extends Pick<BottomTabBarProps, "state"> {
	tabs: readonly BottomTabItem[];
}

/** The point of sale's tab bar. */
export const POSBottomTabs = memo(function POSBottomTabs({ tabs, state }: Props) {
	const { isBottomTabVisible } = useContext(BottomTabVisibilityContext);
	// Uses the navigator's index as the position in the list, so both must keep the same order.
	return isBottomTabVisible ? (
		<TabBar
			tabs={tabs}
			currentIndex={state.index}
			onPress={({ route, params }) => open(route, params)}
		/>
	) : null;
});
