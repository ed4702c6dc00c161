import { addMinutes } from "date-fns";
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
	const scheduleText = useScheduleText(visit, formatMessage(messages.unscheduled));
	const arrivalWindow = canViewArrivalWindows ? visit.arrivalWindow : null;
	if (!hasIcons)
		return (
			<View>
				<TitledDetail title={formatMessage(messages.schedule)} displayText={scheduleText} />
				{arrivalWindow ? (
					<ArrivalWindowTimeRange arrivalWindow={arrivalWindow} subduedText={false} />
				) : null}
			</View>
		);
	return (
		<View style={styles.row}>
			<Icon name="calendar" />
			<View style={styles.texts}>
				<Text>{scheduleText}</Text>
				{arrivalWindow ? <ArrivalWindowTimeRange arrivalWindow={arrivalWindow} /> : null}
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
	const startDate = new Date(startAt);
	const endDate = addMinutes(startDate, duration);
	const formatWithoutBreak = (date: Date) => formatTime(date).replace(" ", "\u00a0");
	const timeRange = formatMessage(messages.arrivalWindowText, {
		startAt: formatWithoutBreak(startDate),
		endAt: formatWithoutBreak(endDate),
	});
	if (!subduedText) return <Text>{timeRange}</Text>;
	return (
		<Text level="textSupporting" variation="subdued">
			{timeRange}
		</Text>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", columnGap: tokens["space-slim"] },
	texts: { flex: 1 },
}));
