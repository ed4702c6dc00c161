import { View } from "react-native";
import type { ChatMessage } from "../chat/chatMessage";
import type { PromptMessage } from "../chat/useTextChat";
import { Actions } from "./Actions";
import { FollowupPills } from "./FollowupPills";

interface FollowupsProps {
	currentMessage: ChatMessage;
	sendMessage: (prompt: PromptMessage) => void;
}

/** What can follow an answer: the ways to support that it offers, or else further questions. */
export function Followups({ currentMessage, sendMessage }: FollowupsProps) {
	const { actions = [], followups = [], requestId } = currentMessage;
	if (actions.length)
		return (
			<View testID="MESSAGE_FOLLOWUP" style={styles.actions}>
				<Actions actions={actions} requestId={requestId} sendMessage={sendMessage} />
			</View>
		);
	if (!followups.length) return null;
	return (
		<View testID="MESSAGE_FOLLOWUP">
			<FollowupPills prompts={followups} onPillClick={sendMessage} />
		</View>
	);
}

const styles = { actions: { width: "75%" } } as const;
