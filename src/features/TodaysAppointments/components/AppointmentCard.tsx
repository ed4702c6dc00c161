import { format } from "date-fns/format";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useAccountContext } from "@/providers/Account";
import {
	buildThemedStyles,
	PressableRow,
	StatusLabel,
	type StatusType,
	Text,
	Typography,
} from "@/tessaline";
import { toPresentableDate } from "@/utils/format";
import { type AppointmentStatus, isLate } from "../appointmentStatus";
import type { CarouselCard } from "../groupedCards";
import { cardMessages } from "../messages";
import { Timer } from "./Timer";

const statusTypes: Record<AppointmentStatus, StatusType> = {
	statusComplete: "success",
	statusActive: "informative",
	statusActiveLate: "critical",
	statusPending: "inactive",
	statusPendingLate: "critical",
};

/** "9:00AM – 11:30AM (2h 30min)", or "9:00AM" without an end, in the account's time zone. */
export function appointmentTimeBlock(
	startTime: number,
	endTime: number | undefined,
	timeZone: string,
): string {
	const formatTime = (seconds: number) =>
		format(toPresentableDate(timeZone)(seconds * 1000), "h:mma");
	if (endTime === undefined) return formatTime(startTime);
	const minutes = Math.trunc((endTime - startTime) / 60) % (24 * 60);
	const durationParts: string[] = [];
	if (minutes >= 60) durationParts.push(`${Math.trunc(minutes / 60)}h`);
	if (minutes % 60 > 0) durationParts.push(`${minutes % 60}min`);
	const times = `${formatTime(startTime)} – ${formatTime(endTime)}`;
	return durationParts.length > 0 ? `${times} (${durationParts.join(" ")})` : times;
}

interface Props {
	title: string;
	clientName: string;
	/** All times are instants in seconds. */
	startTime: number | undefined;
	endTime: number | undefined;
	allDay: boolean;
	/** Undefined while the row's member has no timer running here. */
	timerStartTime: number | undefined;
	status: AppointmentStatus;
	onPress: () => void;
}

export function AppointmentCard({
	title,
	clientName,
	startTime,
	endTime,
	allDay,
	timerStartTime,
	status,
	onPress,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const timeZone = useAccountContext().account.timezone.name;
	const variation = isLate(status) ? "error" : "base";
	return (
		<PressableRow style={[styles.card, styles.surface]} onPress={onPress}>
			<View style={styles.status}>
				<Timer startTime={timerStartTime} />
				<View style={styles.label}>
					<StatusLabel text={formatMessage(cardMessages[status])} status={statusTypes[status]} />
				</View>
			</View>
			{startTime && !allDay ? (
				<View>
					<Text variation={variation}>{appointmentTimeBlock(startTime, endTime, timeZone)}</Text>
					{isLate(status) ? (
						<Text level="textSupporting" variation="error">
							{formatMessage(cardMessages.lateAppointment)}
						</Text>
					) : null}
				</View>
			) : (
				<Text>{formatMessage(cardMessages.allDay)}</Text>
			)}
			<View>
				<Typography size="large" fontWeight="bold" color="heading" maxLines="small">
					{title}
				</Typography>
				{clientName ? (
					<Text variation="subdued" maxLines="single">
						{clientName}
					</Text>
				) : null}
			</View>
		</PressableRow>
	);
}

export function EmptyAppointmentCard({
	cardType,
}: {
	cardType: Extract<CarouselCard, { type: "empty" }>["message"];
}) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={[styles.card, styles.empty]}>
			<Text variation="subdued" align="center">
				{formatMessage(cardMessages[cardType])}
			</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		flexGrow: 1,
		minHeight: 160,
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
	},
	surface: { backgroundColor: tokens["color-surface"] },
	empty: {
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: tokens["color-surface--background"],
	},
	status: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
	label: { maxWidth: 115 },
}));
