import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { isSameOwner, type Owner, signedInOwner } from "@/utils/storage";
import type { UnifiedConversationHistoryQuery } from "./useConversationHistory.generated";

interface RecentTalk {
	intent: AiAssistantConversationIntent;
	/** Everything said so far, including this spoken conversation. */
	history: UnifiedConversationHistoryQuery;
	/** Resolves when the service has stored it, which may have to wait for a connection. */
	stored: Promise<unknown>;
}

let recent: (RecentTalk & { owner: Owner | undefined }) | undefined;

/** Lets the text chat show a spoken conversation that the service hasn't stored yet. */
export function keepTalk(talk: RecentTalk): void {
	const kept = { ...talk, owner: signedInOwner() };
	recent = kept;
	void talk.stored.then(() => {
		if (recent === kept) recent = undefined;
	});
}

export const recentTalk = (intent: AiAssistantConversationIntent): RecentTalk | undefined =>
	recent?.intent === intent && isSameOwner(recent.owner, signedInOwner()) ? recent : undefined;
