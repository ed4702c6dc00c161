import { useFocusEffect } from "@react-navigation/native";
import { lazy, Suspense, useCallback, useContext, useEffect } from "react";
import { BackHandler, StyleSheet, View } from "react-native";
import { BottomTabsLoader, ViewWithBottomPadding } from "@/components/BottomTabs";
import { AccountDeletionNotice } from "@/components/DeleteAccountBanner";
import { Loading } from "@/components/LoadAndError";
import { MiniWeek } from "@/components/MiniWeek";
import { AppReviewContext } from "@/features/AppReview";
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
import { useAppPreReviewPromptSplit } from "../../hooks/useAppPreReviewPromptSplit";
import { useSelectedScheduleView } from "../../hooks/useSelectedScheduleView";
import { useFollowTeam, useScheduleViewStorage, useSyncScheduleViewWithStorage } from "../../store";
import { MapView } from "../MapView";
import { ThreeDay, ThreeDayViewHeader, WeekView, WeekViewHeader } from "../WeekView";
import { ScheduleHeader } from "./ScheduleHeader";
import { SingleDayView } from "./SingleDayView";
import { useScheduleViewVoiceControl } from "./useScheduleViewVoiceControl";

const PreReviewPrompt = lazy(async () => ({
	default: (await import("@/features/AppReview/forScreens")).PreReviewPrompt,
}));

/** The first screen of the Schedule tab. */
export function ScheduleView() {
	const { user, loading } = useUserContext();
	const { trackOfflinePageVisit } = useOfflineTracking();
	useInitializeScheduleStore();
	useScheduleViewVoiceControl();
	useOnMount(() => trackOfflinePageVisit("schedule"));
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
	const latestTodoStorageRef = useLatest(useTodoLocalStorage());
	useFocusEffect(
		useCallback(() => {
			const { getUserHasSeenScheduleSetupTask, setUserHasSeenScheduleSetupTask } =
				latestTodoStorageRef.current;
			if (!getUserHasSeenScheduleSetupTask()) setUserHasSeenScheduleSetupTask(true);
		}, []),
	);
	const { can } = useAuthorize();
	// Users with a home screen see the notice there.
	const isFirstScreen = can("viewScheduleTab") && !can("viewHomeTab");
	useEffect(() => {
		void Analytics.trackIntercomEvent("schedule_view_loaded");
	}, []);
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

/** Asks workers for a review, if they are to be asked. */
function WorkerReviewPrompt() {
	const { hasOnTreatment } = useAppPreReviewPromptSplit();
	const { refreshAppReviewPromptCTAStatus } = useContext(AppReviewContext);
	const latestRefreshRef = useLatest(refreshAppReviewPromptCTAStatus);
	useFocusEffect(
		useCallback(() => {
			if (hasOnTreatment) latestRefreshRef.current();
		}, [hasOnTreatment]),
	);
	return hasOnTreatment ? (
		<Suspense fallback={null}>
			<PreReviewPrompt includesWorkers />
		</Suspense>
	) : null;
}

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
	return (
		<ViewWithBottomPadding>
			{selectedView === SelectedScheduleView.Week ? (
				<WeekView />
			) : selectedView === SelectedScheduleView.ThreeDay ? (
				<ThreeDay />
			) : (
				<SingleDayView view={selectedView} />
			)}
		</ViewWithBottomPadding>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1 },
	strip: { zIndex: 2, elevation: 2 },
});
