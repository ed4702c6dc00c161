import { useIntl } from "react-intl";
import { View } from "react-native";
import { useAccountDateInfo, useFormattedTime } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Text } from "@/tessaline";
import { toOutgoingDate } from "@/utils/format";
import { onboardingMessages as messages } from "./messages";
import { type ReminderSchedule, stringifySchedule } from "./visitReminder";

/** Describes one reminder in a sentence. Not translated. */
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

const useStyles = buildThemedStyles((tokens) => ({
	list: { gap: tokens["space-small"] },
	row: { paddingLeft: tokens["space-small"], paddingRight: tokens["space-base"] },
}));
