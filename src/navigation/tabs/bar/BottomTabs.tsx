import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { memo } from "react";
import { open } from "@/navigation/routes";
import { TabBar } from "./TabBar";
import type { BottomTabItem } from "./types";

interface Props extends Pick<BottomTabBarProps, "state"> {
	tabs: readonly BottomTabItem[];
}

export const BottomTabs = memo(function BottomTabs({ tabs, state }: Props) {
	const current = state.routes[state.index]?.name;
	return (
		<TabBar
			tabs={tabs}
			currentIndex={tabs.findIndex(({ route }) => route === current)}
			onPress={({ route, params }) => open(route, params)}
		/>
	);
});
