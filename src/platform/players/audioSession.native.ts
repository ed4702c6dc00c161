import { setAudioModeAsync, setIsAudioActiveAsync } from "expo-audio";
import { Platform } from "react-native";
import { conversation } from "../voice/conversation";

/*
 * A phone has one audio session for the whole app. If a player configures it during a conversation with the
 * voice assistant, the assistant neither hears nor speaks. So players change it only when playback starts, and
 * never during a conversation.
 */

/** Call this before playback. */
export async function prepareSoundForPlayback(): Promise<void> {
	// Otherwise a recorded call is silent on a muted phone.
	if (!conversation.isRunning)
		await setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
}

/** Lets another app's music continue. Android does that by itself. */
export async function releaseSound(): Promise<void> {
	if (Platform.OS !== "ios") return;
	if (!conversation.isRunning) await setIsAudioActiveAsync(false).catch(() => undefined);
}

/**
 * Restores the audio session for a conversation. Workaround for expo-video 56.1.4: on iPhones a video's player always
 * reconfigured it. By its source, 58.0.14 doesn't. Keep this until that was tried on a phone.
 */
export async function restoreSoundForConversation(): Promise<void> {
	if (Platform.OS !== "ios" || !conversation.isRunning) return;
	await setAudioModeAsync({
		allowsRecording: true,
		playsInSilentMode: true,
		interruptionMode: "mixWithOthers",
	}).catch(() => undefined);
}
