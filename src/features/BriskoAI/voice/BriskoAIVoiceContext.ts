import { createContext, useContext } from "react";
import { type VoiceTelemetry, voiceTelemetry } from "./voiceTelemetry";
import type { RealtimeVoice } from "./webRtcFactory";

type VoiceContext = Partial<RealtimeVoice> & { telemetry: VoiceTelemetry };

/** The parts of the conversation that is open. */
export const BriskoAIVoiceContext = createContext<VoiceContext>({ telemetry: voiceTelemetry });
BriskoAIVoiceContext.displayName = "BriskoAIVoiceContext";

/** For all that exists only while somebody talks. */
export function useBriskoAIVoice(): RealtimeVoice & { telemetry: VoiceTelemetry } {
	const { toolManager, audioManager, client, eventBus, telemetry } =
		useContext(BriskoAIVoiceContext);
	if (!toolManager) throw new Error("Tool manager is required");
	if (!audioManager) throw new Error("Audio manager is required");
	if (!client) throw new Error("Client is required");
	if (!eventBus) throw new Error("Event bus is required");
	return { toolManager, audioManager, client, eventBus, telemetry };
}
