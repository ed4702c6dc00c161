/*
 * Shows the day's work as cards, in one list for a single member or in a horizontal row of lists
 * for several. The outer component keeps the calendar and the error for itself and passes the
 * other props to one of two memoized views, so a new calendar element alone doesn't render the
 * lists again. Both views end in MemberList, which looks up the member's work, counts it in the
 * header and hands it to ListView as two groups.
 */
import { memo, type ReactElement } from "react";
import { FlatList, View } from "react-native";
import { ErrorBanner, type ViewError } from "@/components/LoadAndError";
import { ScheduleShadow } from "@/components/ScheduleShadow";
import type { ScheduleTimeSheetEntryFragment } from "@/graphql/documents/schedule.generated";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { useEncodedUserId } from "@/providers/User";
import { buildThemedStyles } from "@/tessaline";
import { ScheduleActivityIndicator } from "../../components/ScheduleActivityIndicator";
import { ScheduleTimezoneBanner } from "../../components/ScheduleTimezoneBanner";
import { type DaySchedule, emptyMemberSchedule } from "../../utils/buildDaySchedule";
import { ListView } from "./ListView";
import { ScheduleColumnHeader } from "./ScheduleColumnHeader";
import { useWidthForMemberCount } from "./useWidthForMemberCount";

interface DayProps {
	selectedAssignedUsers: readonly ScheduleMember[];
	tickingVisitTimer?: ScheduleTimeSheetEntryFragment;
	schedule: DaySchedule;
	loading: boolean;
}

interface MemberListProps extends Pick<DayProps, "tickingVisitTimer" | "schedule" | "loading"> {
	user: ScheduleMember;
	/** The list is one of several columns, which leave no room for a description. */
	isColumn?: boolean;
	isNarrow?: boolean;
}

/** A member's name above the member's day. */
function MemberList({
	user,
	schedule,
	tickingVisitTimer,
	loading,
	isColumn = false,
	isNarrow = false,
}: MemberListProps) {
	const { anytime, scheduled } = schedule[user.id] ?? emptyMemberSchedule;
	return (
		<>
			<View>
				<ScheduleColumnHeader
					isListView
					isNarrow={isNarrow}
					items={[...anytime, ...scheduled]}
					user={user}
					loading={loading}
				/>
				<ScheduleShadow />
			</View>
			<ListView
				anytimeItems={anytime}
				scheduledItems={scheduled}
				shouldShowDescription={!isColumn}
				tickingVisitTimer={tickingVisitTimer}
				loading={loading}
			/>
		</>
	);
}

const SingleUserView = memo(function SingleUserView({ selectedAssignedUsers, ...day }: DayProps) {
	// An empty selection renders nothing. The timer is passed on whoever the member is, and
	// ListView shows it only on the card of its visit.
	const [user] = selectedAssignedUsers;
	return user ? <MemberList user={user} {...day} /> : null;
});

const TeamListView = memo(function TeamListView({
	selectedAssignedUsers,
	tickingVisitTimer,
	schedule,
	loading,
}: DayProps) {
	const styles = useStyles();
	// No width is reserved, as no hours stand beside the lists: on a screen 390 wide two columns
	// get 195 each and three get 156, which leaves half of the third in sight.
	const { columnWidth } = useWidthForMemberCount(selectedAssignedUsers.length);
	// Only this user's column gets the timer. ListView matches it by visit alone, so a visit that
	// two members share would otherwise show it in both columns.
	const signedInUserId = useEncodedUserId();
	return (
		<FlatList
			horizontal
			bounces={false}
			data={selectedAssignedUsers}
			keyExtractor={({ id }) => id}
			renderItem={({ item: user }) => (
				<View style={[styles.column, { width: columnWidth }]}>
					<MemberList
						isColumn
						isNarrow={selectedAssignedUsers.length > 2}
						user={user}
						schedule={schedule}
						tickingVisitTimer={user.id === signedInUserId ? tickingVisitTimer : undefined}
						loading={loading}
					/>
				</View>
			)}
		/>
	);
});

interface Props extends DayProps {
	calendar: ReactElement;
	error: ViewError;
	onRetry?: () => Promise<unknown>;
}

/** The day as a list, with a column for each member if several are selected. */
export function CompoundListView({ calendar, error, onRetry, ...day }: Props) {
	const styles = useStyles();
	// Going from one member to several swaps the component, so the lists are mounted anew.
	const List = day.selectedAssignedUsers.length > 1 ? TeamListView : SingleUserView;
	return (
		<View style={styles.fill}>
			<ScheduleActivityIndicator loading={day.loading && !error} />
			{calendar}
			<ErrorBanner error={error} onRetry={onRetry} />
			<ScheduleTimezoneBanner />
			<View style={styles.fill}>
				<List {...day} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fill: { flex: 1 },
	column: { borderRightWidth: tokens["border-base"], borderRightColor: tokens["color-border"] },
}));
