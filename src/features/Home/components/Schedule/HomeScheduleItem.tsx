import { format } from "date-fns/format";
import { memo } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { StackedTextIcon } from "@/components/StackedTextIcon";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useAccountMinute } from "@/hooks/useAccountMinute";
import { getSecondaryStringProps, getSecondaryValue } from "@/modules/AppointmentMap";
import { buildThemedStyles, PressableRow, StatusLabel, Text, Typography } from "@/tessaline";
import { cardHeight } from "./MessageCard";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";
import { getDisplayText, getPlaceLines } from "./titles";
import { RunningTimer, TimerPlaceholder } from "./VisitTimer";

interface Props {
	card: ScheduleCard;
	onPress: (card: ScheduleCard) => void;
}

/** One of today's visits or assessments. */
export const HomeScheduleItem = memo(function HomeScheduleItem({ card, onPress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { accountTimeFormat } = useAccountTimeInfo();
	const { startAtDate, endAtDate, allDay, timer, typename } = card;
	const [firstInitials = "", ...otherInitials] = card.initialsOfAssignees;
	const secondInitials = otherInitials.length
		? getSecondaryStringProps(getSecondaryValue(card.initialsOfAssignees)).secondaryString
		: "";
	const title = getDisplayText(card, formatMessage);
	const formatTime = (date: Date) => format(date, accountTimeFormat).replace(" ", "\u00a0");
	const getTimeText = () => {
		if (allDay) return formatMessage(messages.anytimeLabel);
		if (!startAtDate) return formatMessage(messages.itemTimeFallback);
		const start = formatTime(startAtDate);
		return endAtDate ? `${start} – ${formatTime(endAtDate)}` : start;
	};
	return (
		<PressableRow
			style={styles.card}
			onPress={() => onPress(card)}
			observability-label="HOME_SCHEDULE_CARD"
		>
			<View style={[styles.bar, styles[typename]]} />
			<View style={styles.content}>
				<View style={[styles.row, styles.title]}>
					<View style={styles.text}>
						<Typography fontWeight="bold" color="heading" maxLines="single">
							{title}
						</Typography>
					</View>
					<StatusBadge card={card} />
				</View>
				<View style={styles.row}>
					<View style={styles.text}>
						<Text level="textSupporting" variation="subdued" maxLines="single">
							{getTimeText()}
						</Text>
					</View>
					{timer?.ticking ? <RunningTimer {...timer} /> : null}
					{timer && !timer.ticking ? <TimerPlaceholder {...timer} /> : null}
				</View>
				<View style={styles.row}>
					<View style={styles.text}>
						{getPlaceLines(card, title).map((line) => (
							<Text key={line} level="textSupporting" variation="subdued" maxLines="single">
								{line}
							</Text>
						))}
					</View>
					<StackedTextIcon
						firstText={firstInitials}
						secondText={secondInitials}
						names={card.namesOfAssignees.join(", ")}
					/>
				</View>
			</View>
		</PressableRow>
	);
});

function StatusBadge({ card }: { card: ScheduleCard }) {
	const { formatMessage } = useIntl();
	const now = useAccountMinute();
	const { isComplete, isLate, allDay, startAtDate, endAtDate } = card;
	const renderLabel = (
		message: MessageDescriptor,
		status: "success" | "informative" | "critical",
	) => <StatusLabel text={formatMessage(message)} status={status} alignment="start" />;
	if (isComplete) return renderLabel(messages.completeStatusLabel, "success");
	if (isLate) return renderLabel(messages.lateStatusLabel, "critical");
	const isDue = !allDay && startAtDate && endAtDate && startAtDate <= now && now <= endAtDate;
	return isDue ? renderLabel(messages.activeStatusLabel, "informative") : null;
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		flexGrow: 1,
		minHeight: cardHeight,
		flexDirection: "row",
		gap: tokens["space-slim"],
		paddingVertical: tokens["space-base"] - 2,
		paddingHorizontal: tokens["space-slim"],
		borderRadius: tokens["radius-large"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		backgroundColor: tokens["color-surface"],
	},
	bar: { width: tokens["border-thickest"], borderRadius: tokens["radius-small"] },
	visit: { backgroundColor: tokens["color-visit"] },
	assessment: { backgroundColor: tokens["color-request"] },
	content: { flex: 1, justifyContent: "space-between" },
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	title: { minHeight: 28 },
	text: { flex: 1 },
}));
