import { AI_VOICE_NAME, AUDIO_TRANSCRIPTION_MODEL } from "./constants";
import type { RealtimeMessage } from "./events";
import { buildInstructions, type SystemContext } from "./instructions";
import type { ToolConfiguration } from "./tools/ToolManager";

/** Builds the messages that tell the model its role and its tools. Only the first one says who the user is. */
export class SystemMessageBuilder {
	private isBuildingInitialMessage = true;

	/** Called when the conversation begins, since the team may still be loading when this is constructed. */
	constructor(private readonly getContext: () => SystemContext) {}

	build(tools: readonly ToolConfiguration[]): RealtimeMessage {
		const initial = this.isBuildingInitialMessage && {
			instructions: buildInstructions(this.getContext()),
			voice: AI_VOICE_NAME,
		};
		this.isBuildingInitialMessage = false;
		return {
			type: "session.update",
			session: {
				tools: tools.map(({ definition: { name, description, parameters } }) => ({
					type: "function",
					name,
					description,
					...(parameters && { parameters }),
				})),
				tool_choice: "auto",
				input_audio_transcription: {
					// Must be the user's language: other speech would be transcribed as if it were in this one.
					language: this.getContext().language.split("-")[0],
					model: AUDIO_TRANSCRIPTION_MODEL,
				},
				turn_detection: {
					type: "semantic_vad",
					eagerness: "low",
					create_response: true,
					interrupt_response: true,
				},
				...initial,
			},
		};
	}
}
