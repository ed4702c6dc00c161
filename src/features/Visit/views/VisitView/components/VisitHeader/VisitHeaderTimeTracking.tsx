import { useIntl } from "react-intl";
import { View } from "react-native";
import { RunningClock } from "@/components/RunningClock";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { formatSecondsAsStopwatch } from "@/utils/format";
import type { VisitTimer } from "../../../../hooks";
import { messages } from "./messages";

interface VisitHeaderTimeTrackingProps {
	timesheetEntry: NonNullable<VisitTimer["timesheetEntry"]>;
}

/** The signed-in user's time on the visit. It stays visible while paused. */
export function VisitHeaderTimeTracking({ timesheetEntry }: VisitHeaderTimeTrackingProps) {
	const { ticking, startAt, visitDurationTotal } = timesheetEntry;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const label = formatMessage(messages.timeTrackedOnVisit);
	return (
		<View style={styles.edgeToEdge} testID="visit-header-time-tracking-container">
			{ticking ? (
				<RunningClock
					label={label}
					icon="timer"
					startAt={startAt}
					earlierSeconds={visitDurationTotal}
				/>
			) : (
				<View style={styles.row}>
					<Icon name="timer" />
					<View style={styles.label}>
						<Text level="textSupporting" variation="subdued">
							{label}
						</Text>
					</View>
					<Text emphasis="strong">{formatSecondsAsStopwatch(visitDurationTotal)}</Text>
				</View>
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	edgeToEdge: { marginHorizontal: -tokens["space-base"] },
	row: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		columnGap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
	},
	label: { flex: 1 },
}));
