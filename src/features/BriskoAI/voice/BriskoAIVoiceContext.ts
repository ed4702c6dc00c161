import { createContext, useContext } from "react";
import { type VoiceTelemetry, voiceTelemetry } from "./voiceTelemetry";
import type { RealtimeVoice } from "./webRtcFactory";

type VoiceContext = Partial<RealtimeVoice> & { telemetry: VoiceTelemetry };

/** The objects of the current spoken conversation. */
export const BriskoAIVoiceContext = createContext<VoiceContext>({ telemetry: voiceTelemetry });
BriskoAIVoiceContext.displayName = "BriskoAIVoiceContext";

/** For components that are mounted only during a spoken conversation; throws outside one. */
export function useBriskoAIVoice(): RealtimeVoice & { telemetry: VoiceTelemetry } {
	const { toolManager, audioManager, client, eventBus, telemetry } =
		useContext(BriskoAIVoiceContext);
	if (!toolManager) throw new Error("Tool manager is required");
	if (!audioManager) throw new Error("Audio manager is required");
	if (!client) throw new Error("Client is required");
	if (!eventBus) throw new Error("Event bus is required");
	return { toolManager, audioManager, client, eventBus, telemetry };
}
