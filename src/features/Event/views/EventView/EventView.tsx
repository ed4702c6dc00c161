import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import type { ParamsOf } from "@/navigation/routes";
import {
	buildThemedStyles,
	Heading,
	ScreenReaderGroup,
	Text,
	useReportScrolled,
} from "@/tessaline";
import { getFormattedDate } from "./getFormattedDate";
import { messages } from "./messages";

const eventIcon = { name: "event" } as const;

/** What an event is about, when it is, and who sees it. */
export function EventView({
	title,
	description,
	allDay,
	startAt,
	endAt,
	recurringSummary,
}: ParamsOf<"EventView">) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const reportScrolled = useReportScrolled();
	const date = getFormattedDate(startAt, endAt, allDay, recurringSummary);
	return (
		<ScrollView {...reportScrolled} contentContainerStyle={styles.screen}>
			<WorkObjectViewHeader icon={eventIcon} title={title} subtitle={description}>
				<View style={styles.section}>
					<Heading level="subHeading">{formatMessage(messages.scheduleTitle)}</Heading>
					{recurringSummary ? (
						<>
							<Detail title={formatMessage(messages.summaryTitle)} text={date} />
							<View style={styles.repeats}>
								<Detail title={formatMessage(messages.repeatsTitle)} text={recurringSummary} />
							</View>
						</>
					) : (
						<Text>{date}</Text>
					)}
				</View>
				<View style={styles.section}>
					<Heading level="subHeading">{formatMessage(messages.teamTitle)}</Heading>
					<Text>{formatMessage(messages.teamDescription)}</Text>
				</View>
			</WorkObjectViewHeader>
		</ScrollView>
	);
}

const Detail = ({ title, text }: { title: string; text: string }) => (
	<ScreenReaderGroup>
		<View accessible accessibilityLabel={title} accessibilityValue={{ text }}>
			<Text variation="subdued">{title}</Text>
			<Text>{text}</Text>
		</View>
	</ScreenReaderGroup>
);

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flexGrow: 1, backgroundColor: tokens["color-surface"] },
	section: { gap: tokens["space-small"], paddingTop: tokens["space-small"] },
	repeats: { paddingTop: tokens["space-small"] },
}));
