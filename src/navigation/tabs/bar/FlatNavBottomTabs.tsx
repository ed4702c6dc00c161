/*
 * Connects the shared tab bar to the flattened layout's navigator. Unlike the other bars, it
 * handles a press by itself: it announces the press to the tab's screen and switches only if no
 * listener objects.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { CommonActions } from "@react-navigation/native";
import { memo, useContext } from "react";
import { BottomTabVisibilityContext } from "@/components/BottomTabs";
import { GlobalAdd } from "@/modules/GlobalAdd";
import { FLAT_NAV_SCHEDULE_TAB_ROUTE, open } from "@/navigation/routes";
import { TabBar } from "./TabBar";
import type { BottomTabItem } from "./types";

interface Props extends Pick<BottomTabBarProps, "state" | "navigation"> {
	tabs: readonly BottomTabItem[];
}

/** The flattened layout's tab bar. Each tab keeps its open screen. */
export const FlatNavBottomTabs = memo(function FlatNavBottomTabs({
	tabs,
	state,
	navigation,
}: Props) {
	const { isBottomTabVisible } = useContext(BottomTabVisibilityContext);
	// Comes after the hook, which React needs to run in each render.
	if (!isBottomTabVisible) return null;

	const openRoute = state.routes[state.index];
	const openTab = ({ id }: BottomTabItem) => {
		// The schedule isn't one of the tabs; it opens above them.
		if (id === FLAT_NAV_SCHEDULE_TAB_ROUTE) return open(id);
		// Ids and route names are the same strings in the tab lists. A tab whose route the
		// navigator doesn't have is ignored.
		const route = state.routes.find(({ name }) => name === id);
		if (!route) return;
		const { defaultPrevented } = navigation.emit({
			type: "tabPress",
			target: route.key,
			canPreventDefault: true,
		});
		// Both routes come from the same state, so comparing the objects is enough. Pressing the
		// open tab only emits the event, to which its screen may respond.
		if (route !== openRoute && !defaultPrevented) {
			// The target makes this navigator handle the action, and merging without new params
			// keeps those that the tab already has.
			navigation.dispatch({
				...CommonActions.navigate(route.name, undefined, { merge: true }),
				target: state.key,
			});
		}
	};
	return (
		<>
			<TabBar
				tabs={tabs}
				currentIndex={tabs.findIndex(({ route }) => route === openRoute?.name)}
				onPress={openTab}
			/>
			<GlobalAdd numberOfBottomTabs={tabs.length} />
		</>
	);
});
