/*
 * Shows a member's name with a badge such as 2/5 for the work done, above a column of the hour
 * grid or a list. ScheduleColumnHeader turns the items into two counts and picks the styles for
 * its place; the content component arranges name and badge; the badge puts the counts into words
 * for screen readers. While loading, the badge is left out but its space is kept, so the header
 * doesn't change height when the counts arrive.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles, Typography } from "@/tessaline";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { messages } from "./messages";

/**
 * Events aren't told apart here: like other items, they count as completed if isComplete is set,
 * and the total includes them too.
 */
export const computeCompletedAppointmentCount = (items: readonly ScheduledItem[]): number =>
	items.filter(({ isComplete }) => isComplete).length;

interface Counts {
	completed: number;
	total: number;
}

export function CompletedItemCountIcon({ completed, total }: Counts) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// The label replaces the short text for a screen reader: 2 of 5 is read as a full phrase
	// instead of "2/5". With no items both texts drop the fraction, so "0/0" never appears.
	const label =
		total === 0
			? formatMessage(messages.noAppointments)
			: formatMessage(messages.completedCount, { completed, total });
	return (
		<View accessible accessibilityLabel={label} style={styles.badge}>
			<Typography
				size="small"
				lineHeight="tight"
				fontWeight="medium"
				color="heading"
				allowFontScaling={false}
				selectable={false}
			>
				{total === 0 ? "0" : `${completed}/${total}`}
			</Typography>
		</View>
	);
}

interface ContentProps {
	name: string;
	completedCount: number;
	totalCount: number;
	loading: boolean;
}

/** A member's name, and how much of the day's work is done. */
export function ScheduleColumnHeaderContent({
	name,
	completedCount,
	totalCount,
	loading,
}: ContentProps) {
	const styles = useStyles();
	return (
		<>
			<View style={styles.name}>
				<Typography
					fontWeight="semiBold"
					color="heading"
					maxLines="single"
					allowFontScaling={false}
					selectable={false}
				>
					{name}
				</Typography>
			</View>
			<View style={styles.count}>
				{loading ? null : <CompletedItemCountIcon completed={completedCount} total={totalCount} />}
			</View>
		</>
	);
}

interface Props {
	/** The member's work of the day. */
	items: readonly ScheduledItem[];
	user: ScheduleMember;
	loading: boolean;
	isListView?: boolean;
	/** In a narrow column the count stands below the name, which leaves no room beside it. */
	isNarrow?: boolean;
}

export function ScheduleColumnHeader({
	items,
	user,
	loading,
	isListView = false,
	isNarrow = false,
}: Props) {
	const styles = useStyles();
	// Later styles win, so the order matters: narrow must follow header to turn the row into a
	// column and tighten its padding. The inList borders are added only in the list, because in
	// the day view DayViewHeaderBar draws them around all headers together.
	return (
		<View style={[styles.header, isNarrow && styles.narrow, isListView && styles.inList]}>
			<ScheduleColumnHeaderContent
				name={user.name.full}
				completedCount={computeCompletedAppointmentCount(items)}
				totalCount={items.length}
				loading={loading}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
	narrow: {
		flexDirection: "column",
		alignItems: "flex-start",
		gap: 0,
		paddingHorizontal: tokens["space-small"],
		paddingVertical: tokens["space-smaller"],
	},
	inList: {
		zIndex: 1,
		borderTopWidth: tokens["border-base"],
		borderBottomWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
	},
	name: { flexGrow: 1, flexShrink: 1, flexBasis: "auto", maxWidth: "100%" },
	// The height of the count, which loads with the day's work.
	count: { minHeight: 29, justifyContent: "center" },
	badge: {
		paddingHorizontal: tokens["space-small"],
		paddingVertical: tokens["space-smaller"],
		borderRadius: tokens["radius-small"],
		backgroundColor: tokens["color-inactive--surface"],
	},
}));
