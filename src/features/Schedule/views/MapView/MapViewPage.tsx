import { type ReactElement, Suspense, useCallback, useMemo, useRef } from "react";
import { FlatList, View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { useBottomBarHeight } from "@/components/BottomTabs";
import type { CarouselHandle } from "@/components/Carousel";
import { ErrorBanner, type ViewError } from "@/components/LoadAndError";
import { ScheduleShadow } from "@/components/ScheduleShadow";
import {
	type AppointmentDetails,
	AppointmentMap,
	type MapMarker,
	scheduleMapStyle,
	type useMapViewQuery,
} from "@/modules/AppointmentMap";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles } from "@/tessaline";
import { ScheduleActivityIndicator } from "../../components/ScheduleActivityIndicator";
import { useWidthForMemberCount } from "../ListView";
import { AppointmentCarousel, useCarouselHeights } from "./AppointmentCarousel";
import { NoAppointmentBubble } from "./NoAppointmentBubble";
import { SelectedAssigneesColumn } from "./SelectedAssigneesColumn";
import { useCarouselStateMachine } from "./useCarouselStateMachine";
import { useNavigateToItemDetails } from "./useNavigateToItemDetails";
import { useOverview } from "./useOverview";

interface Props {
	day: string;
	appointments: readonly AppointmentDetails[];
	markers: readonly MapMarker[];
	/** Undefined until the day is loaded. */
	mapViewItems: ReturnType<typeof useMapViewQuery>["data"];
	loading: boolean;
	error: ViewError;
	onRetry?: () => Promise<unknown>;
	selectedAssignedUsers: readonly ScheduleMember[];
	calendar: ReactElement;
	isCalendarOpen: boolean;
}

/** The members' counts, the day's pins, and its appointments on cards that slide up over the map. */
export function MapViewPage({
	day,
	appointments,
	markers,
	mapViewItems,
	loading,
	error,
	onRetry,
	selectedAssignedUsers,
	calendar,
	isCalendarOpen,
}: Props) {
	const styles = useStyles();
	const carouselRef = useRef<CarouselHandle>(null);
	const scrollToCard: CarouselHandle["scrollToIndex"] = useCallback(
		(target) => carouselRef.current?.scrollToIndex(target),
		[],
	);
	const carouselState = useCarouselStateMachine({
		cards: appointments,
		markers,
		day,
		isLoading: loading && !error,
		scrollToCard,
	});
	const { isCarouselVisible } = carouselState;
	const memberIds = selectedAssignedUsers.map(({ id }) => id);
	const { overview, locationPermissionGranted } = useOverview({
		markers,
		areMarkersLoaded: !loading,
		contentKey: [day, ...memberIds].join(),
		isCarouselVisible,
	});
	const bottomBarHeight = useBottomBarHeight();
	const carouselHeights = useCarouselHeights(bottomBarHeight);
	const coveredHeight = isCarouselVisible ? carouselHeights.open : carouselHeights.closed;
	const padding = useMemo(() => ({ top: 0, bottom: coveredHeight }), [coveredHeight]);
	const navigateToItemDetails = useNavigateToItemDetails();
	return (
		<View testID="MapView" style={styles.page}>
			{calendar}
			<ErrorBanner error={error} onRetry={onRetry} />
			<MemberCounts
				members={selectedAssignedUsers}
				counts={mapViewItems?.assignees ?? []}
				loading={loading}
			/>
			<View style={styles.area}>
				<View
					testID="base-map-view"
					// On Android, the map would also get the press that closes the calendar.
					pointerEvents={isCalendarOpen ? "none" : "auto"}
					style={styles.map}
				>
					<AfterFirstFrame>
						{() => (
							<Suspense>
								<AppointmentMap
									markers={markers}
									focusedMarker={carouselState.focusedMarker}
									overview={overview}
									center={carouselState.center}
									revealed={carouselState.pinToReveal}
									padding={padding}
									mapStyle={scheduleMapStyle}
									showsUserLocation={locationPermissionGranted}
									isTeamView={selectedAssignedUsers.length > 1}
									onMarkerPress={carouselState.onTapMarker}
								/>
							</Suspense>
						)}
					</AfterFirstFrame>
				</View>
				{appointments.length > 0 ? (
					<AppointmentCarousel
						ref={carouselRef}
						appointmentCards={appointments}
						isCarouselVisible={isCarouselVisible}
						heights={carouselHeights}
						onCardPress={navigateToItemDetails}
						onCarouselScroll={carouselState.onCarouselScroll}
						onToggle={carouselState.onToggle}
					/>
				) : (
					<NoAppointmentBubble
						loading={loading}
						numberOfLocationItems={0}
						hasAppointmentWithoutLocation={mapViewItems?.hasAppointmentWithoutLocation ?? false}
					/>
				)}
				<ScheduleActivityIndicator loading={loading && !error} />
			</View>
		</View>
	);
}

interface MemberCountsProps {
	members: readonly ScheduleMember[];
	counts: readonly { id: string; completedCount: number; totalCount: number }[];
	loading: boolean;
}

function MemberCounts({ members, counts, loading }: MemberCountsProps) {
	const styles = useStyles();
	const { columnWidth } = useWidthForMemberCount(members.length);
	return (
		<View style={styles.strip}>
			<FlatList
				horizontal
				showsHorizontalScrollIndicator={false}
				data={members}
				keyExtractor={({ id }) => id}
				renderItem={({ item }) => (
					<View style={{ width: columnWidth }}>
						<SelectedAssigneesColumn
							selectedAssignee={item}
							loading={loading}
							assigneesCountList={counts}
						/>
					</View>
				)}
			/>
			<ScheduleShadow />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, backgroundColor: tokens["color-surface"] },
	strip: { zIndex: 1 },
	area: { flex: 1, overflow: "hidden" },
	map: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		zIndex: 0,
		backgroundColor: tokens["color-surface--background--subtle"],
	},
}));
