import { setAudioModeAsync, setIsAudioActiveAsync } from "expo-audio";
import { Platform } from "react-native";
import { talk } from "../voice/talk";

/*
 * A phone has one sound for all of the app: whoever sets it for a recording takes it from the assistant, who
 * then neither hears nor speaks. So players leave it alone until something plays, and as it is in a talk.
 */

/** Before something plays. */
export async function takeSound(): Promise<void> {
	// Else a phone that is set to mute plays a call without a sound.
	if (!talk.isUnderWay) await setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
}

/** Music of another app goes on. Android does that by itself. */
export async function giveSoundBack(): Promise<void> {
	if (Platform.OS !== "ios") return;
	if (!talk.isUnderWay) await setIsAudioActiveAsync(false).catch(() => undefined);
}

/** A video's player sets the sound of iPhones whatever one does: this sets it for a talk again. */
export async function returnSoundToTalk(): Promise<void> {
	if (Platform.OS !== "ios" || !talk.isUnderWay) return;
	await setAudioModeAsync({
		allowsRecording: true,
		playsInSilentMode: true,
		interruptionMode: "mixWithOthers",
	}).catch(() => undefined);
}
