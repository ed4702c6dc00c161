import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useAccountDateInfo, useFormattedTime } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Disclosure, Heading, Text, useTessalineTheme } from "@/tessaline";
import { toOutgoingDate } from "@/utils/format";
import { onboardingMessages as messages } from "./messages";
import { type ReminderSchedule, stringifySchedule } from "./visitReminder";

/** Describes one reminder in a sentence. */
function MessagingSchedule({ schedule }: { schedule: ReminderSchedule }) {
	const formatTime = useFormattedTime();
	const { timeZoneName } = useAccountDateInfo();
	const { distanceText, atText, methodText } = stringifySchedule(schedule, (date) =>
		formatTime(toOutgoingDate(timeZoneName)(date)),
	);
	return (
		<Text>
			{"• "}
			<Text emphasis="strong">{distanceText}</Text>
			{` the appointment ${atText}by `}
			<Text emphasis="strong">{methodText}</Text>
		</Text>
	);
}

/** Lists when the client is reminded of a visit. */
export function VisitReminderDisplay({ schedules }: { schedules: readonly ReminderSchedule[] }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.list}>
			<Text>{formatMessage(messages.visitReminderTitle)}</Text>
			{schedules.map((schedule) => (
				<View key={schedule.id} style={styles.row}>
					<MessagingSchedule schedule={schedule} />
				</View>
			))}
		</View>
	);
}

interface CollapsableMessageTemplateProps {
	headerText: string;
	content: string;
	defaultOpen: boolean;
}

/** A preview of a message to the client, which can be collapsed. */
export function CollapsableMessageTemplate({
	headerText,
	content,
	defaultOpen,
}: CollapsableMessageTemplateProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const [isOpen, setIsOpen] = useState(defaultOpen);
	// The first render isn't animated, only later presses.
	const [animationDuration, setAnimationDuration] = useState(0);
	useEffect(() => {
		const timer = setTimeout(() => setAnimationDuration(tokens["timing-slowest"]), 500);
		return () => clearTimeout(timer);
	}, [tokens]);
	return (
		<Disclosure
			header={<Heading level="subHeading">{headerText}</Heading>}
			open={isOpen}
			onToggle={() => setIsOpen(!isOpen)}
			animationDuration={animationDuration}
			content={
				<View style={styles.message}>
					<Text>{content}</Text>
				</View>
			}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { gap: tokens["space-small"] },
	row: { paddingLeft: tokens["space-small"], paddingRight: tokens["space-base"] },
	message: {
		marginBottom: tokens["space-small"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface--background"],
		borderRadius: tokens["radius-larger"],
	},
}));
