import { useIntl } from "react-intl";
import { View } from "react-native";
import { useAbbreviatedCurrencyFormat } from "@/hooks/useAccountFormats";
import { open, TODAYS_APPOINTMENTS_ROUTE } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import {
	Button,
	buildThemedStyles,
	Glimmer,
	Heading,
	Icon,
	PressableRow,
	Typography,
} from "@/tessaline";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";
import { useRevenue } from "./useRevenue";

interface Props {
	/** Undefined until loaded. */
	cards: readonly ScheduleCard[] | undefined;
	isLoading: boolean;
	isOnMap: boolean;
}

/** Admins see the day's revenue; others see a heading. */
export function ScheduleHeader({ cards, isLoading, isOnMap }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { admin } = useUserContext().user;
	if (!admin)
		return (
			<View style={styles.row} testID="scheduleHeader">
				<Heading>{formatMessage(messages.scheduleHeaderText)}</Heading>
			</View>
		);
	const label = formatMessage(messages.scheduleHeaderCTAText);
	const openTodaysAppointments = () =>
		open(TODAYS_APPOINTMENTS_ROUTE, { initialGroup: "complete" });
	return (
		<View style={styles.row} testID="scheduleHeader">
			<View testID="dailyRevenueContainer" style={styles.texts}>
				{isLoading ? <Glimmer width="70%" height={22} /> : <DayRevenue cards={cards ?? []} />}
			</View>
			{isOnMap ? (
				<PressableRow
					style={styles.pill}
					onPress={openTodaysAppointments}
					testID="scheduleHeaderCTA"
				>
					<Typography fontWeight="bold" size="small" color="heading">
						{label}
					</Typography>
					<Icon name="arrowRight" size="small" color="heading" />
				</PressableRow>
			) : (
				<Button
					label={label}
					size="small"
					type="tertiary"
					fullWidth={false}
					onPress={openTodaysAppointments}
				/>
			)}
		</View>
	);
}

function DayRevenue({ cards }: { cards: readonly ScheduleCard[] }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatRevenue = useAbbreviatedCurrencyFormat();
	const { dailyRevenue } = useRevenue();
	const visitCount = cards.length;
	if (!visitCount) return null;
	const completedCount = cards.filter(({ isComplete }) => isComplete).length;
	return (
		<View testID="dailyRevenue" style={styles.lines}>
			<Typography size="large" fontWeight="bold" color="heading">
				{dailyRevenue === undefined
					? formatMessage(messages.visitsToday, { visits: visitCount })
					: formatMessage(messages.visitsRevenue, {
							visits: visitCount,
							worth: formatRevenue(dailyRevenue),
						})}
			</Typography>
			<Typography size="small" fontWeight="medium" color="heading">
				{completedCount === visitCount
					? formatMessage(messages.allVisitsComplete)
					: formatMessage(messages.visitsComplete, { number: completedCount })}
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		minHeight: 48,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
	},
	texts: { flex: 1 },
	lines: { gap: tokens["space-smallest"] },
	pill: {
		minHeight: 44,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-smallest"],
		paddingLeft: tokens["space-base"],
		paddingRight: tokens["space-slim"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-base"],
	},
}));
