/*
 * Builds the schedule screen in two stages. The outer component starts the store and the voice
 * control and waits for the user; the inner one then connects the stored choices and the team, and
 * lays out the header, the date strip and the schedule itself. Strip and schedule each read the
 * selected view through the same hook, so they switch together without passing props.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { BackHandler, StyleSheet, View } from "react-native";
import { BottomTabsLoader, ViewWithBottomPadding } from "@/components/BottomTabs";
import { AccountDeletionNotice } from "@/components/DeleteAccountBanner";
import { Loading } from "@/components/LoadAndError";
import { MiniWeek } from "@/components/MiniWeek";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useTodoLocalStorage } from "@/hooks/useTodoLocalStorage";
import { navigateBack } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { useOfflineTracking } from "@/providers/OfflineTracking";
import {
	ScrollSyncContextProvider,
	SelectedScheduleView,
	useInitializeScheduleStore,
} from "@/providers/ScheduleStore";
import { useUserContext } from "@/providers/User";
import { useOnMount } from "@/tessaline";
import { Analytics } from "@/utils/analytics";
import { useLatest } from "@/utils/useLatest";
import { SchedulingExperimentViewSelector } from "../../components/ViewSelector";
import { useSelectedScheduleView } from "../../hooks/useSelectedScheduleView";
import { useFollowTeam, useScheduleViewStorage, useSyncScheduleViewWithStorage } from "../../store";
import { MapView } from "../MapView";
import { ThreeDay, ThreeDayViewHeader, WeekView, WeekViewHeader } from "../WeekView";
import { ScheduleHeader } from "./ScheduleHeader";
import { SingleDayView } from "./SingleDayView";
import { useScheduleViewVoiceControl } from "./useScheduleViewVoiceControl";
import { WorkerReviewPrompt } from "./WorkerReviewPrompt";

/** The first screen of the Schedule tab. */
export function ScheduleView() {
	const { user, loading } = useUserContext();
	const { trackOfflinePageVisit } = useOfflineTracking();
	// The store is initialised before the other schedule hooks, which read from it or write to it.
	// This also happens while the user is still loading.
	useInitializeScheduleStore();
	useScheduleViewVoiceControl();
	useOnMount(() => trackOfflinePageVisit("schedule"));
	// All hooks stand above this return, because React needs the same hooks in each render. The
	// inner component mounts only once there is an id and a name, so its storage and team hooks
	// can count on a user.
	if (loading || !user.id || !user.name) return <Loading testID="LoadingUser" />;
	return (
		<BottomTabsLoader>
			<ScrollSyncContextProvider>
				<ScheduleViewWithUser isAdmin={user.admin} />
			</ScrollSyncContextProvider>
		</BottomTabsLoader>
	);
}

function ScheduleViewWithUser({ isAdmin }: { isAdmin: boolean }) {
	useScheduleViewStorage();
	useSyncScheduleViewWithStorage();
	useFollowTeam();
	// For users who aren't admins this is the first screen, so going back closes the app.
	const goBack = useCallback(() => (isAdmin ? navigateBack() : BackHandler.exitApp()), [isAdmin]);
	useHardwareBackButton(goBack);
	const todoStorage = useTodoLocalStorage();
	const latestTodoStorageRef = useLatest(todoStorage);
	// Runs on each focus. The empty dependency list keeps the callback stable, as a new one would
	// run the effect again while the screen is focused; the ref still gives it the latest storage
	// functions.
	useFocusEffect(
		useCallback(() => {
			const { getUserHasSeenScheduleSetupTask, setUserHasSeenScheduleSetupTask } =
				latestTodoStorageRef.current;
			// Written only while the flag is unset, so later visits cause no further writes.
			if (!getUserHasSeenScheduleSetupTask()) setUserHasSeenScheduleSetupTask(true);
		}, []),
	);
	const { can } = useAuthorize();
	// Users with a home screen see the notice there.
	const isFirstScreen = can("viewScheduleTab") && !can("viewHomeTab");
	useOnMount(() => void Analytics.trackIntercomEvent("schedule_view_loaded"));
	return (
		<View style={styles.screen}>
			{isAdmin ? null : <WorkerReviewPrompt />}
			<ScheduleHeader />
			{isFirstScreen ? <AccountDeletionNotice /> : null}
			<SchedulingExperimentViewSelector />
			<View style={styles.strip}>
				<DateStrip />
			</View>
			<InternalScheduleView />
		</View>
	);
}

/**
 * Picks the strip whose columns match the grid below. Day, List and Map all fall through to the
 * mini week.
 */
function DateStrip() {
	const [selectedView] = useSelectedScheduleView();
	if (selectedView === SelectedScheduleView.Week) return <WeekViewHeader />;
	if (selectedView === SelectedScheduleView.ThreeDay) return <ThreeDayViewHeader />;
	return <MiniWeek />;
}

function InternalScheduleView() {
	const [selectedView] = useSelectedScheduleView();
	// The map also extends below the tab bar.
	if (selectedView === SelectedScheduleView.Map) return <MapView />;
	// Only Week and ThreeDay have components of their own here; the views left over go to
	// SingleDayView, which needs the value to tell a list from a grid.
	const renderDays = () => {
		if (selectedView === SelectedScheduleView.Week) return <WeekView />;
		if (selectedView === SelectedScheduleView.ThreeDay) return <ThreeDay />;
		return <SingleDayView view={selectedView} />;
	};
	return <ViewWithBottomPadding>{renderDays()}</ViewWithBottomPadding>;
}

/**
 * The strip is lifted above the schedule, which comes later in the tree and would otherwise be
 * drawn over anything that reaches out of the strip. Android also takes elevation into account for
 * the drawing order.
 */
const styles = StyleSheet.create({
	screen: { flex: 1 },
	strip: { zIndex: 2, elevation: 2 },
});
