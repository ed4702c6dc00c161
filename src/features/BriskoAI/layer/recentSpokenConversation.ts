import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { isSameOwner, type Owner, signedInOwner } from "@/utils/storage";
import type { UnifiedConversationHistoryQuery } from "./useConversationHistory.generated";

interface SpokenConversation {
	intent: AiAssistantConversationIntent;
	/** Everything said so far, including this spoken conversation. */
	history: UnifiedConversationHistoryQuery;
	/** Resolves when the service has stored it, which may have to wait for a connection. */
	storagePromise: Promise<unknown>;
}

let latestConversation: (SpokenConversation & { owner: Owner | undefined }) | undefined;

/** Lets the text chat show a spoken conversation that the service hasn't stored yet. */
export function keepSpokenConversation(conversation: SpokenConversation): void {
	const ownedConversation = { ...conversation, owner: signedInOwner() };
	latestConversation = ownedConversation;
	void conversation.storagePromise.then(() => {
		if (latestConversation === ownedConversation) latestConversation = undefined;
	});
}

export const getRecentSpokenConversation = (
	intent: AiAssistantConversationIntent,
): SpokenConversation | undefined =>
	latestConversation?.intent === intent && isSameOwner(latestConversation.owner, signedInOwner())
		? latestConversation
		: undefined;
