/*
 * Hands the user over from the voice conversation to the support chat. The handler tracks the
 * request, loads the open support conversations while the assistant finishes speaking, ends the
 * call, and then opens the chat that fits. A failed or slow list doesn't stop the handover, and a
 * chat that fails to open is reported to the user in a toast.
 */
import { useIntl } from "react-intl";
import { useOpenSupportConversations } from "@/hooks/useOpenSupportConversations";
import { showToast } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { pause } from "@/utils/pause";
import { supportChat } from "@/utils/supportChat";
import { withTimeout } from "@/utils/withTimeout";
import { messages } from "../../messages";
import { trackBriskoAssistant } from "../../trackBriskoAssistant";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { type EndingToolProps, FAREWELL_PAUSE_MS } from "./useEndConversationTool";
import { toNonEmptyText, useTool } from "./useTool";

const disputeDefinition: ToolDefinition = {
	name: TOOL_NAMES.DISPUTE_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Connects the user with a person at Brisko's support. The voice conversation ends, and the support chat opens.",
		"Use this tool when the user asks for a person or for support, or is unhappy with an answer and wants to complain about it.",
		"Before you call it, say in a few words that you are connecting them.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			message: {
				type: "string",
				description:
					"What the user wants from support, in the user's own language and words. They can change it before it is sent.",
			},
		},
		required: ["message"],
	},
};

/** The time limit for loading the user's open support conversations: a new one can be started without the list. */
const CONVERSATIONS_TIMEOUT_MS = 3000;

/** For requests such as "I want to talk to a person." */
export function useDisputeTool({ stopVoiceChat }: EndingToolProps): void {
	const { formatMessage } = useIntl();
	const { client } = useBriskoAIVoice();
	const { intercomConversationIds } = useOpenSupportConversations();

	const openSupport = async (openConversationIds: readonly string[], message: string) => {
		// With several open conversations the user chooses from the list, and a single one opens
		// directly. The message is used only when there is none, as the text of a new
		// conversation.
		if (openConversationIds.length > 1) return supportChat.showMessages();
		const [conversationId] = openConversationIds;
		if (conversationId) return supportChat.showConversation(conversationId);
		return supportChat.showNewMessage(message);
	};

	useTool(disputeDefinition, async (toolArguments, callId) => {
		const message = toNonEmptyText(toolArguments.message)?.trim() ?? "";
		trackBriskoAssistant({
			name: "connect_with_support_from_voice",
			conversationId: client.getSessionId() ?? "<failed to get conversation id>",
			callId,
		});
		// Started before the pause so that both waits overlap: a list that takes the full 3
		// seconds delays the user by 3 and not by 5. The `catch` is attached at once, so a
		// rejection during the pause is already handled, and it counts as no open conversations.
		const conversationIdsPromise = withTimeout(
			intercomConversationIds(),
			CONVERSATIONS_TIMEOUT_MS,
		).catch((error): string[] => {
			recordError(error);
			return [];
		});
		await pause(FAREWELL_PAUSE_MS);
		const openConversationIds = await conversationIdsPromise;
		// Not awaited, so the chat needn't wait until the conversation is stored. It comes after
		// the pause, or the farewell would be cut off.
		void stopVoiceChat();
		// A failure is shown on the screen, since the call is ending and the assistant can no
		// longer be relied on to say it. The tool's answer stays the same.
		await openSupport(openConversationIds, message).catch((error) => {
			recordError(error);
			showToast({ message: formatMessage(messages.genericErrorMessage) });
		});
		return { ok: true };
	});
}
