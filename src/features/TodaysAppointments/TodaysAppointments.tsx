import { useCallback, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { FlatList, View } from "react-native";
import type { CarouselHandle } from "@/components/Carousel";
import { Loading } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { commonMessages } from "@/intl";
import { useParams } from "@/navigation/routes";
import { useIsDeviceOnline, useRefetchOnConnection } from "@/providers/NetInfo";
import { Banner, buildThemedStyles, EmptyState, useOnMount, useReportScrolled } from "@/tessaline";
import { useRecordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { useLatest } from "@/utils/useLatest";
import type { AppointmentGroup } from "./appointmentStatus";
import { EmployeeSchedule } from "./components/EmployeeSchedule";
import { QuickNavigation } from "./components/QuickNavigation";
import type { GroupedCards } from "./groupedCards";
import { messages } from "./messages";
import { useGroupedCards } from "./useGroupedCards";

const getRowKey = ({ person }: GroupedCards) => String(person.id);

/** Scrolls all rows to the group whose chip is pressed. */
function useGroupScrolling(rows: readonly GroupedCards[], initialGroup: AppointmentGroup) {
	/** The pressed chip. Empty once the user has scrolled a row. */
	const [group, setGroup] = useState<AppointmentGroup | "">(initialGroup);
	const latestGroupRef = useLatest(group);
	/** The last pressed chip: rows that come into view later begin there. */
	const lastPressedGroup = useRef(initialGroup);
	const carouselRefs = useRef(new Map<string, CarouselHandle>());

	const showGroup = (pressedGroup: AppointmentGroup) => {
		setGroup(pressedGroup);
		lastPressedGroup.current = pressedGroup;
		for (const row of rows) {
			const carousel = carouselRefs.current.get(getRowKey(row));
			carousel?.scrollToIndex({ index: row.firstIndexes[pressedGroup] });
		}
	};
	const renderRow = useCallback(
		({ item }: { item: GroupedCards }) => (
			<EmployeeSchedule
				groupedCards={item}
				carouselRef={(carousel) => {
					if (carousel) carouselRefs.current.set(getRowKey(item), carousel);
					else carouselRefs.current.delete(getRowKey(item));
				}}
				lastPressedGroup={lastPressedGroup}
				isAtPressedGroup={() => latestGroupRef.current !== ""}
				onDrag={() => setGroup("")}
			/>
		),
		[],
	);
	return { group, showGroup, renderRow };
}

/** Today's appointments, with a row for each member: who is where, who is late, and what is left to do. */
export function TodaysAppointments() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const params = useParams("TodaysAppointments");
	const { data, isLoaded, loading, error, refetch, refetchTimers } = useGroupedCards();
	const trackView = useRecordEvent({
		name: VIEWED_PAGE,
		customAttributes: { source: "Todays Appointments" },
		sendToAmplitude: true,
	});
	useOnMount(trackView);

	const isOnline = useIsDeviceOnline();
	const refresh = async () => {
		if (isOnline) await refetch();
	};
	const { refreshing, onRefresh } = usePullToRefresh(refresh);
	useRefetchOnFocus({ refetch: refresh, hasResult: !loading });
	// Called before this screen knows that the phone is online. The query reports a failure.
	useRefetchOnConnection(() => {
		refetch().catch(() => undefined);
	});
	// The subscription refetches the appointments.
	useOnAppActiveState(() => {
		if (isOnline) void refetchTimers();
	});

	const { group, showGroup, renderRow } = useGroupScrolling(data, params?.initialGroup || "active");
	const scrollReportProps = useReportScrolled();
	return (
		<View style={styles.page}>
			<NavigationHeader title={formatMessage(messages.todaysAppointments)} />
			{error ? (
				<Banner
					type="error"
					action={{ label: formatMessage(commonMessages.tryAgain), onPress: onRefresh }}
				>
					{formatMessage(messages.updateError)}
				</Banner>
			) : null}
			<QuickNavigation group={group} onPress={showGroup} />
			<View style={styles.list}>
				<FlatList
					{...scrollReportProps}
					data={data}
					keyExtractor={getRowKey}
					renderItem={renderRow}
					initialNumToRender={4}
					windowSize={9}
					contentContainerStyle={styles.rows}
					ListEmptyComponent={
						isLoaded ? (
							<EmptyState icon="calendar" title={formatMessage(messages.noAppointments)} />
						) : undefined
					}
					refreshControl={refreshControl({ refreshing, onRefresh })}
				/>
				{isLoaded || error ? null : <Loading />}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, backgroundColor: tokens["color-surface--background"] },
	list: { flex: 1 },
	rows: { paddingBottom: tokens["space-extravagant"] },
}));
