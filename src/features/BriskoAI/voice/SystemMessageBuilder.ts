import { AI_VOICE_NAME, AUDIO_TRANSCRIPTION_MODEL } from "./constants";
import type { RealtimeMessage } from "./events";
import { instructions, type SystemContext } from "./instructions";
import type { ToolConfiguration } from "./tools/ToolManager";

/** Tells the model what it is and what it can do. Only the first message says who it talks with. */
export class SystemMessageBuilder {
	private isBuildingInitialMessage = true;

	/** Asked when the conversation begins: the team may still be on its way when this is built. */
	constructor(private readonly getContext: () => SystemContext) {}

	build(tools: readonly ToolConfiguration[]): RealtimeMessage {
		const initial = this.isBuildingInitialMessage && {
			instructions: instructions(this.getContext()),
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
					// Words of another language would be written down as if they were of this one.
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
