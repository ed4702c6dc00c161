/*
 * Connects the shared tab bar to the classic layout's navigation and to the running timers. A
 * component without output reads the timers after the first frame and reports them to the bar's
 * state, which then swaps the timer tab's icon and its description. A press starts the
 * measurements that belong to the tab and then navigates.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { memo, useContext, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { BottomTabVisibilityContext } from "@/components/BottomTabs";
import { useRunningTimers } from "@/features/Timesheet/hooks/useRunningTimers";
import { useTimerNotifications } from "@/features/Timesheet/hooks/useTimerNotifications";
import { GlobalAdd } from "@/modules/GlobalAdd";
import {
	navigateToBottomTab,
	ROUTES_WITH_ABSOLUTE_POSITIONED_BOTTOM_TABS,
	type RouteName,
	SEARCH_TAB_ROUTE,
	TIMESHEET_TAB_ROUTE,
} from "@/navigation/routes";
import { Icon, useTessalineTheme } from "@/tessaline";
import { Analytics, isAppium } from "@/utils/analytics";
import { startProfilingFlow } from "@/utils/profiling";
import { AnimatedTimerIcon } from "./AnimatedTimerIcon";
import { HidingBar } from "./HidingBar";
import { messages } from "./messages";
import { TabBar } from "./TabBar";
import type { BottomTabItem } from "./types";

interface Props extends Pick<BottomTabBarProps, "state"> {
	tabs: readonly BottomTabItem[];
}

/** The classic layout's tab bar. */
export const BottomTabs = memo(function BottomTabs({ tabs, state }: Props) {
	// Hides just the bar and the add button. The timers are read outside this condition, so their
	// notifications go on without a visible bar.
	const { isBottomTabVisible } = useContext(BottomTabVisibilityContext);
	const { formatMessage } = useIntl();
	// False until the timers have been read, so the bar first draws the still icon.
	const [hasRunningTimers, setHasRunningTimers] = useState(false);
	// Recognises the tab by its icon, not by its route, so another icon for the timesheet would
	// end the animation.
	const isRunning = (tab: BottomTabItem) => hasRunningTimers && tab.iconName === "timer";

	// The name is undefined if the index points to no route. The search below then gives -1, which
	// the bar accepts as no open tab.
	const openTab = state.routes[state.index]?.name as RouteName;
	const isFloating = ROUTES_WITH_ABSOLUTE_POSITIONED_BOTTOM_TABS.includes(openTab);
	return (
		<>
			<AfterFirstFrame>{() => <RunningTimers onChange={setHasRunningTimers} />}</AfterFirstFrame>
			{isBottomTabVisible ? (
				<>
					<HidingBar isFloating={isFloating}>
						<TabBar
							tabs={tabs}
							currentIndex={tabs.findIndex(({ route }) => route === openTab)}
							onPress={openTabOnPress}
							drawIcon={(tab) => <TabIcon tab={tab} isRunning={isRunning(tab)} />}
							describe={(tab) =>
								isRunning(tab) ? formatMessage(messages.activeTimerA11yLabel) : undefined
							}
						/>
					</HidingBar>
					<GlobalAdd numberOfBottomTabs={tabs.length} />
				</>
			) : null}
		</>
	);
});

/** Reads the day's hours after the tab bar has mounted. */
function RunningTimers({ onChange }: { onChange: (hasRunningTimers: boolean) => void }) {
	const { hasRunningTimers, timesheetEntries } = useRunningTimers();
	useTimerNotifications({ timesheetEntries });
	// The callback must keep its identity, as a state setter does, or the effect would run after
	// each render. It must return nothing, since React takes a returned function for the cleanup.
	useEffect(() => onChange(hasRunningTimers), [hasRunningTimers, onChange]);
	return null;
}

/**
 * Stays outside the component because it needs nothing from it. Profiling starts before the
 * navigation, so that the opening itself is measured too.
 */
function openTabOnPress({ id, route, params }: BottomTabItem) {
	if (id === TIMESHEET_TAB_ROUTE) {
		startProfilingFlow("NAVIGATE_TIMESHEET");
		void Analytics.trackIntercomEvent("tapped_timesheet_tab");
	}
	if (id === SEARCH_TAB_ROUTE) {
		startProfilingFlow("Search workflow performance tracking", { timeoutDuration: 300_000 });
	}
	navigateToBottomTab({ name: route, params });
}

function TabIcon({ tab, isRunning }: { tab: BottomTabItem; isRunning: boolean }) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	// In Appium runs the still icon remains while a timer runs, but the label still tells of the
	// active timer.
	return (
		<View
			accessibilityLabel={formatMessage(
				isRunning ? messages.activeTimerA11yLabel : messages.inactiveTimerA11yLabel,
			)}
		>
			{isRunning && !isAppium ? (
				<AnimatedTimerIcon customColor={tokens["color-heading"]} />
			) : (
				<Icon name={tab.iconName} color="heading" />
			)}
		</View>
	);
}
