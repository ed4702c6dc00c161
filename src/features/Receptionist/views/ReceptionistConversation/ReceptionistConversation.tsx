import { useIntl } from "react-intl";
import { View } from "react-native";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { buildThemedStyles, Content, Heading, Icon, StatusLabel, Text } from "@/tessaline";
import type { AiReceptionistSessionQuery } from "../../documents/sessions.generated";
import { sharedMessages } from "../../messages";
import {
	getClientName,
	getModalityIcon,
	getModalityLabel,
	getSessionContact,
	getStatusLabel,
	getTagLabel,
	NEEDS_ACTION_TAG,
	SESSION_STATUS_COLORS,
	type Session,
} from "../../sessionDetails";
import { Audio } from "./Audio";
import { messages } from "./messages";
import { ResolveButtonGroup } from "./ResolveButtonGroup";
import { SummaryTab } from "./SummaryTab";
import { TranscriptTab } from "./TranscriptTab";

interface ReceptionistConversationProps {
	session: Session;
	refetch: () => Promise<{ data?: AiReceptionistSessionQuery }>;
}

function getRecordingUrl(session: Session | null | undefined) {
	const origin = session?.sessionOrigin;
	// Only the origin of a phone call has the field `client`.
	if (!origin || !("client" in origin)) return undefined;
	return origin.signedCallRecordingUrl;
}

/** The caller or sender, the result, and the conversation itself. */
export function ReceptionistConversation({ session, refetch }: ReceptionistConversationProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { sessionOrigin: origin, modalityType, status, tags } = session;
	const { phone } = getSessionContact(session);
	// The status already shows whether something needs action.
	const visibleTags = tags?.filter((tag) => !status || tag !== NEEDS_ACTION_TAG);
	const modality = getModalityLabel(modalityType, formatMessage);
	const recordingUrl = getRecordingUrl(session);
	const fetchNewRecordingUrl = async () => {
		const { data } = await refetch();
		return getRecordingUrl(data?.aiReceptionistSession);
	};
	const buildTabOptions = (title: string) => ({ title, tabBarAccessibilityLabel: title });
	return (
		<View style={styles.screen}>
			<View style={styles.top}>
				<Content childSpacing="small">
					<View style={styles.row}>
						<Icon name={getModalityIcon(modalityType)} />
						{status ? (
							<StatusLabel
								text={getStatusLabel(status, formatMessage)}
								status={SESSION_STATUS_COLORS[status]}
								alignment="start"
							/>
						) : null}
					</View>
					<Heading level="heading">
						{origin
							? getClientName(origin, formatMessage)
							: formatMessage(sharedMessages.unknownClient)}
					</Heading>
					<Text variation="subdued">{phone ? `${phone} / ${modality}` : modality}</Text>
					{visibleTags?.length ? (
						<View style={styles.tags}>
							{visibleTags.map((tag) => (
								<View key={tag} style={styles.tag}>
									<Text level="textSupporting">{getTagLabel(tag, formatMessage)}</Text>
								</View>
							))}
						</View>
					) : null}
					{status ? <ResolveButtonGroup sessionId={session.id} status={status} /> : null}
					{recordingUrl ? <Audio uri={recordingUrl} fetchNewUrl={fetchNewRecordingUrl} /> : null}
				</Content>
			</View>
			<Tab>
				<Tab.Screen name="Summary" options={buildTabOptions(formatMessage(messages.tabSummary))}>
					{() => (
						<TabScreenContainer>
							<SummaryTab summary={session.summary} resources={session.resources} />
						</TabScreenContainer>
					)}
				</Tab.Screen>
				<Tab.Screen
					name="Transcript"
					options={buildTabOptions(formatMessage(messages.tabTranscript))}
				>
					{() => (
						<TabScreenContainer>
							<TranscriptTab transcript={session.friendlyTranscript} />
						</TabScreenContainer>
					)}
				</Tab.Screen>
			</Tab>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, gap: tokens["space-small"] },
	top: { backgroundColor: tokens["color-surface"] },
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	tags: { flexDirection: "row", flexWrap: "wrap", gap: tokens["space-smaller"] },
	tag: {
		paddingVertical: tokens["space-smallest"],
		paddingHorizontal: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
