import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { isSameOwner, type Owner, signedInOwner } from "@/utils/storage";
import type { UnifiedConversationHistoryQuery } from "./useConversationHistory.generated";

interface RecentTalk {
	intent: AiAssistantConversationIntent;
	/** All that the phone knows was said, the talk itself included. */
	history: UnifiedConversationHistoryQuery;
	/** Settles when the service has it, which takes until there is a network again. */
	stored: Promise<unknown>;
}

let recent: (RecentTalk & { owner: Owner | undefined }) | undefined;

/** Lets the text chat show a spoken conversation that the service doesn't know yet. */
export function keepTalk(talk: RecentTalk): void {
	const kept = { ...talk, owner: signedInOwner() };
	recent = kept;
	void talk.stored.then(() => {
		if (recent === kept) recent = undefined;
	});
}

export const recentTalk = (intent: AiAssistantConversationIntent): RecentTalk | undefined =>
	recent?.intent === intent && isSameOwner(recent.owner, signedInOwner()) ? recent : undefined;
