import { useIntl } from "react-intl";
import { View } from "react-native";
import { useScheduleText } from "@/components/ScheduleSection";
import { TitledDetail } from "@/components/TitledDetail";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { useVisitPermissions, type Visit } from "../../../../hooks";
import { messages } from "./messages";

/** The visit's schedule and the client's arrival window. */
export function VisitHeaderSchedule({ visit }: { visit: Visit }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { canViewArrivalWindows } = useVisitPermissions();
	const hasIcons = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const text = useScheduleText(visit, formatMessage(messages.unscheduled));
	const window = canViewArrivalWindows && visit.arrivalWindow;
	if (!hasIcons)
		return (
			<View>
				<TitledDetail title={formatMessage(messages.schedule)} displayText={text} />
				{window ? <ArrivalWindowTimeRange arrivalWindow={window} subduedText={false} /> : null}
			</View>
		);
	return (
		<View style={styles.row}>
			<Icon name="calendar" />
			<View style={styles.texts}>
				<Text>{text}</Text>
				{window ? <ArrivalWindowTimeRange arrivalWindow={window} /> : null}
			</View>
		</View>
	);
}

interface ArrivalWindowTimeRangeProps {
	arrivalWindow: NonNullable<Visit["arrivalWindow"]>;
	subduedText?: boolean;
}

function ArrivalWindowTimeRange({
	arrivalWindow: { startAt, duration },
	subduedText = true,
}: ArrivalWindowTimeRangeProps) {
	const { formatMessage } = useIntl();
	const formatTime = useFormattedTime();
	if (!startAt) return null;
	const start = new Date(startAt);
	const time = (date: Date) => formatTime(date).replace(" ", "\u00a0");
	const text = formatMessage(messages.arrivalWindowText, {
		startAt: time(start),
		endAt: time(new Date(+start + duration * 60_000)),
	});
	return subduedText ? (
		<Text level="textSupporting" variation="subdued">
			{text}
		</Text>
	) : (
		<Text>{text}</Text>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", columnGap: tokens["space-slim"] },
	texts: { flex: 1 },
}));
