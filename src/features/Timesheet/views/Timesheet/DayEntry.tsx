import { useIntl } from "react-intl";
import { View } from "react-native";
import { SendState } from "@/components/SendState";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Divider, Text } from "@/tessaline";
import { timerDurationFormat } from "@/utils/format";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { messages } from "./messages";

interface Props {
	entry: MappedTimesheetEntry;
	isFirst: boolean;
}

export function DayEntry({ entry, isFirst }: Props) {
	const { formatMessage } = useIntl();
	const formatTime = useFormattedTime();
	const styles = useStyles();
	const { id, startAt, ticking, duration, title } = entry;
	const end = new Date(Date.parse(startAt) + duration * 1000);
	const times = [new Date(startAt), ...(ticking ? [] : [end])].map((time) => formatTime(time));
	return (
		<View style={styles.row}>
			{isFirst ? null : <Divider />}
			<View style={styles.content}>
				<View style={styles.texts}>
					<Text emphasis="strong">{title ?? formatMessage(messages.generalTimer)}</Text>
					<Text variation="subdued">{times.join(" – ")}</Text>
					{id.startsWith("temp-") ? <SendState state="waiting" /> : null}
				</View>
				<Text emphasis="strong">{timerDurationFormat(Math.floor(duration / 60))}</Text>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { paddingHorizontal: 18, backgroundColor: tokens["color-surface"] },
	content: {
		flexDirection: "row",
		justifyContent: "space-between",
		minHeight: 56,
		paddingVertical: tokens["space-slim"],
		gap: tokens["space-slim"],
	},
	texts: { flex: 1 },
}));
