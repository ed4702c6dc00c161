import { pause } from "@/utils/pause";
import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { useTool } from "./useTool";

export interface EndingToolProps {
	/** Ends the call and closes the card. Resolves when what was said is stored. */
	stopVoiceChat: () => Promise<void>;
}

/** Gives the assistant time to finish speaking before a tool ends the call. */
export const FAREWELL_PAUSE_MS = 2000;
const endConversationDefinition: ToolDefinition = {
	name: TOOL_NAMES.END_CONVERSATION_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"End the voice conversation and close it.",
		"Use this tool only when the user explicitly indicates wanting to end.",
		'Before calling it, acknowledge the user with a brief farewell: "Goodbye! Feel free to reach out anytime you need help."',
		"Wait until you have finished speaking the farewell. The conversation ends immediately after the call.",
	].join("\n"),
};

/** For requests such as "That's all." */
export function useEndConversationTool({ stopVoiceChat }: EndingToolProps): void {
	useTool(endConversationDefinition, async () => {
		await pause(FAREWELL_PAUSE_MS);
		await stopVoiceChat();
		return { ok: true };
	});
}
