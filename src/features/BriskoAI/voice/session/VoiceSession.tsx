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

/** One conversation, with everything said earlier. It ends on unmount. */
export function VoiceSession({
	intent,
	history: { data, error, loading },
	onControlsChange,
}: VoiceSessionProps) {
	const team = useQuery(USERS_QUERY, { fetchPolicy: "cache-and-network" });
	const storedConversation = data?.aiAssistantUnifiedConversationHistory;
	const conversation = useMemo(
		() =>
			storedConversation?.conversationId
				? {
						id: storedConversation.conversationId,
						intent,
						messages: storedConversation.messages,
						...buildConversationHistoryForWebRtc(storedConversation.messages),
					}
				: undefined,
		[storedConversation, intent],
	);
	return (
		<BriskoAIVoiceProvider users={team.data?.users.nodes}>
			<VoiceAILoader
				conversationHistory={conversation}
				conversationLoading={loading}
				conversationError={error ?? (loading || conversation ? undefined : NO_CONVERSATION)}
				isTeamLoading={team.loading && !team.data}
				onControlsChange={onControlsChange}
			/>
		</BriskoAIVoiceProvider>
	);
}

const NO_CONVERSATION = new Error("No conversation");
