import { View } from "react-native";
import { AiAssistantActionIntent } from "@/graphql/enums";
import { buildThemedStyles } from "@/tessaline";
import type { Action } from "../chat/chatMessage";
import type { PromptMessage } from "../chat/useTextChat";
import { ExistingSupportEscalation } from "./ExistingSupportEscalation";
import { SupportEscalationOptions } from "./SupportEscalationOptions";
import { SupportQuestionFollowup } from "./SupportQuestionFollowup";

interface ActionsProps {
	actions: readonly Action[];
	requestId: string;
	sendMessage: (prompt: PromptMessage) => void;
}

export const Actions = ({ actions, ...rest }: ActionsProps) =>
	actions.map((action) => <Block key={action.intent} action={action} {...rest} />);

function Block({
	action: { intent, metadata, followups },
	requestId,
	sendMessage,
}: Omit<ActionsProps, "actions"> & { action: Action }) {
	const styles = useStyles();
	const text = metadata ?? "";
	switch (intent) {
		case AiAssistantActionIntent.TRANSFER_TO_SUPPORT:
		case AiAssistantActionIntent.LIVE_HELP_DIALOG:
			return (
				<SupportEscalationOptions
					message={text}
					requestId={requestId}
					actionFollowups={followups}
				/>
			);
		case AiAssistantActionIntent.SHOW_SUPPORT_PILLS:
			return (
				<View style={styles.box}>
					<SupportQuestionFollowup message={text} requestId={requestId} sendMessage={sendMessage} />
				</View>
			);
		case AiAssistantActionIntent.SHOW_SUPPORT_ESCALATION:
			return <ExistingSupportEscalation conversationId={text} actionFollowups={followups} />;
		default:
			return null;
	}
}

const useStyles = buildThemedStyles((tokens) => ({
	box: {
		marginTop: tokens["space-base"],
		marginBottom: tokens["space-small"],
		padding: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-surface"],
	},
}));
