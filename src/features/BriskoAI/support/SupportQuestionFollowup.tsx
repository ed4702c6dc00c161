import { useIntl } from "react-intl";
import { View } from "react-native";
import { AiAssistantFeedbackSentiment } from "@/graphql/enums";
import { Banner, buildThemedStyles, Icon, Text } from "@/tessaline";
import type { PromptMessage } from "../chat/useTextChat";
import { useFeedbackCreate } from "../feedback/useFeedbackCreate";
import { messages } from "../messages";
import { trackBriskoAssistant } from "../trackBriskoAssistant";
import { FollowupPills } from "./FollowupPills";

interface SupportQuestionFollowupProps {
	/** Tells the service what support is asked about. */
	message: string;
	requestId: string;
	sendMessage: (prompt: PromptMessage) => void;
}

/** The prompt of the pill for an answer that was enough. */
const HELPED_PROMPT = "yes";

/** Asks whether an answer was enough. If not, it offers human support. */
export function SupportQuestionFollowup({
	message,
	requestId,
	sendMessage,
}: SupportQuestionFollowupProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { createFeedback, isSaving, isSaved, hasFailed } = useFeedbackCreate(requestId, "quick");
	const connectLabel = formatMessage(messages.connectToSupport);

	const handlePillPress = (prompt: string) => {
		if (prompt === HELPED_PROMPT) {
			void createFeedback(AiAssistantFeedbackSentiment.HELPFUL, "");
			return;
		}
		trackBriskoAssistant({ name: "connect_with_support_clicked", requestId });
		sendMessage({ message: connectLabel, supportEscalationPrompt: message });
	};
	return (
		<View style={styles.box}>
			<View style={styles.question}>
				<Text>{formatMessage(messages.supportQuestionFollowup)}</Text>
			</View>
			{hasFailed ? <Banner type="error" text={formatMessage(messages.feedbackError)} /> : null}
			{isSaved ? (
				<View style={styles.saved}>
					<Icon name="checkmark" size="small" color="success" />
					<Text level="textSupporting" variation="subdued" italic>
						{formatMessage(messages.feedbackSaved)}
					</Text>
				</View>
			) : (
				<FollowupPills
					prompts={[
						{
							displayText: formatMessage(messages.feedbackHelped),
							prompt: HELPED_PROMPT,
							loading: isSaving,
						},
						{ displayText: connectLabel, prompt: connectLabel },
					]}
					onPillClick={(pressed) => handlePillPress(pressed.message)}
				/>
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	box: {
		marginTop: tokens["space-base"],
		marginBottom: tokens["space-small"],
		padding: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-surface"],
	},
	question: { marginBottom: tokens["space-small"] },
	saved: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "flex-end",
		gap: tokens["space-small"],
		marginTop: tokens["space-small"],
	},
}));
