import { useCallback } from "react";
import { useAppState } from "@/utils/appState";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";

/** Returns the function of the mute button. Leaving the app mutes both the microphone and the assistant's voice. */
export function useMuteToggle(): () => void {
	const { audioManager } = useBriskoAIVoice();
	useAppState((state) => {
		// The phone's permission dialog also counts as leaving the app, but the microphone is still off then.
		if (state !== "active" && audioManager.micStatus !== "off") audioManager.muteAll();
	});
	return useCallback(() => {
		// The voice may be muted, too, if the user has left the app.
		if (audioManager.micStatus === "muted") audioManager.unmuteAll();
		else audioManager.muteMicrophone();
	}, [audioManager]);
}
