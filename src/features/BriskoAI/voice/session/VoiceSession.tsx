import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { USERS_QUERY } from "@/components/EditAssignedTeam/useActivatedUsers";
import type { AiAssistantConversationIntent } from "@/graphql/enums";
import type { useConversationHistory } from "../../layer/useConversationHistory";
import { buildConversationHistoryForWebRtc } from "../buildConversationHistoryForWebRtc";
import { BriskoAIVoiceProvider } from "./BriskoAIVoiceProvider";
import { VoiceAILoader, type VoiceControls } from "./VoiceAILoader";

export interface VoiceSessionProps {
	intent: AiAssistantConversationIntent;
	history: Pick<ReturnType<typeof useConversationHistory>, "data" | "error" | "loading">;
	/** Receives what the card shows. */
	onControlsChange: (controls: VoiceControls) => void;
}

/** Always the same object, since a new one would be handled as another error. */
const NO_CONVERSATION = new Error("No conversation");

/** One conversation, with everything said earlier. It ends on unmount. */
export function VoiceSession({
	intent,
	history: { data, error, loading },
	onControlsChange,
}: VoiceSessionProps) {
	const team = useQuery(USERS_QUERY, { fetchPolicy: "cache-and-network" });
	const storedConversation = data?.aiAssistantUnifiedConversationHistory;
	const conversation = useMemo(() => {
		if (!storedConversation?.conversationId) return undefined;
		const { conversationId, messages } = storedConversation;
		return {
			id: conversationId,
			intent,
			messages,
			...buildConversationHistoryForWebRtc(messages),
		};
	}, [storedConversation, intent]);
	const isMissing = !loading && !conversation;
	const conversationError = error ?? (isMissing ? NO_CONVERSATION : undefined);
	return (
		<BriskoAIVoiceProvider users={team.data?.users.nodes}>
			<VoiceAILoader
				conversationHistory={conversation}
				conversationLoading={loading}
				conversationError={conversationError}
				isTeamLoading={team.loading && !team.data}
				onControlsChange={onControlsChange}
			/>
		</BriskoAIVoiceProvider>
	);
}
