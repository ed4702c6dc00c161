/*
 * Renders a member's work as one scrolling list of cards, each in a group whose label tells a
 * screen reader its position and status. The two groups of items are joined into one array, which
 * supplies the cards, the positions and the total. The running timer is given only to the card
 * whose id matches the timer's visit. An empty list shows its message once loading is over, so
 * that a day isn't called empty too early.
 */
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { FlatList, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import type { ScheduleTimeSheetEntryFragment } from "@/graphql/documents/schedule.generated";
import { useSelectedDate } from "@/providers/ScheduleStore";
import { buildThemedStyles, EmptyState } from "@/tessaline";
import { ListScheduleItem } from "../../components/ListScheduleItem";
import { useScheduleView } from "../../hooks/useScheduleView";
import { messages as scheduleMessages } from "../../messages";
import { computeIcon } from "../../utils/titles";
import { isEvent, type ScheduledItem } from "../../utils/toScheduledItem";
import { messages } from "./messages";

interface ListViewProps {
	anytimeItems: readonly ScheduledItem[];
	scheduledItems: readonly ScheduledItem[];
	tickingVisitTimer?: ScheduleTimeSheetEntryFragment;
	/** In a narrow column an empty day says so near its top. */
	shouldShowDescription?: boolean;
	loading: boolean;
}

const getItemId = ({ id }: ScheduledItem) => id;

/** One member's day as cards, those with a time first. */
export function ListView({
	anytimeItems,
	scheduledItems,
	tickingVisitTimer,
	shouldShowDescription = true,
	loading,
}: ListViewProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { onPressScheduledItem } = useScheduleView();
	// The list's key is this date in milliseconds, so another Date object for the same moment
	// keeps the list and its scroll position.
	const [selectedDate] = useSelectedDate();
	// Positions run on across both groups: with three timed items and two without a time, the
	// first of the latter is 4 of 5.
	const items = useMemo(() => [...scheduledItems, ...anytimeItems], [scheduledItems, anytimeItems]);
	return (
		<FlatList
			// Each day begins at its first card.
			key={+selectedDate}
			testID="ListView"
			style={styles.list}
			contentContainerStyle={[
				styles.content,
				items.length === 0 && shouldShowDescription && styles.whole,
			]}
			data={items}
			keyExtractor={getItemId}
			renderItem={({ item, index }) => {
				// An event is announced as not completed even if its isComplete is set.
				const isDone = item.isComplete && !isEvent(item);
				const status = formatMessage(isDone ? messages.completedLabel : messages.notCompletedLabel);
				return (
					<View
						accessibilityLabel={formatMessage(messages.appointment, {
							position: index + 1,
							total: items.length,
							status,
						})}
						importantForAccessibility="no"
						role="group"
					>
						<ListScheduleItem
							item={item}
							timer={item.id === tickingVisitTimer?.visit?.id ? tickingVisitTimer : undefined}
							icon={computeIcon(item)}
							onPress={onPressScheduledItem}
						/>
					</View>
				);
			}}
			ListEmptyComponent={
				loading ? undefined : (
					<EmptyState icon="calendar" title={formatMessage(scheduleMessages.emptyScheduleTitle)} />
				)
			}
		/>
	);
}

/**
 * The whole style stretches the content to the height of the list, which gives the message of an
 * empty day the full space; in a column it is left out.
 */
const useStyles = buildThemedStyles((tokens) => ({
	list: { flex: 1, backgroundColor: tokens["color-surface--background"] },
	content: {
		gap: tokens["space-small"],
		paddingTop: tokens["space-small"],
		// The + button covers the lower right corner.
		paddingBottom: QUICK_CREATE_SAFE_AREA,
	},
	whole: { flexGrow: 1 },
}));
