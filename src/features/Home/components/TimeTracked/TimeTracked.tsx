import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { Button, buildThemedStyles, Heading, Text, Typography } from "@/tessaline";
import { formatWeeklyDateRange, timerDurationFormat } from "@/utils/format";
import { messages } from "./messages";

interface Props {
	week: { after: string; before: string };
	/** In seconds; undefined while loading, when the card already keeps its place. */
	totalTimeTracked: number | undefined;
	onOpen: () => void;
}

export function TimeTracked({ week, totalTimeTracked, onOpen }: Props) {
	const { formatMessage, locale } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.band}>
			<View style={styles.row}>
				<View style={styles.texts}>
					<Heading>{formatMessage(messages.thisWeek)}</Heading>
					<Text level="textSupporting" variation="subdued">
						{formatWeeklyDateRange(week, getLocale(locale))}
					</Text>
				</View>
			</View>
			<View style={[styles.row, styles.total]}>
				<View style={styles.texts}>
					<Text>{formatMessage(messages.totalCompletedTime)}</Text>
				</View>
				<Typography
					size="larger"
					fontWeight="bold"
					color="heading"
					UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
				>
					{totalTimeTracked === undefined
						? "–"
						: timerDurationFormat(Math.floor(totalTimeTracked / 60))}
				</Typography>
			</View>
			{/* Left-aligned: the "+" covers the other end of a row that shows below the day's visits. */}
			<Button
				label={formatMessage(messages.viewTimesheet)}
				size="small"
				type="tertiary"
				fullWidth={false}
				onPress={onOpen}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		paddingHorizontal: 18,
		paddingVertical: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	row: {
		flexDirection: "row",
		alignItems: "flex-start",
		justifyContent: "space-between",
		gap: tokens["space-slim"],
	},
	total: { alignItems: "center", paddingTop: tokens["space-base"] },
	texts: { flex: 1 },
}));
