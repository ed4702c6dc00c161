/*
 * Asks the platform for the microphone and turns both a failed request and any answer other than
 * "granted" into a VoicePermissionError, so callers can recognise one error type.
 */
import { permissions } from "@/platform/permissions";

/** The user or the phone denies access to the microphone. */
export class VoicePermissionError extends Error {}

export async function requestPermissionOrThrow(): Promise<void> {
	const permission = await permissions.request("microphone").catch((error: unknown) => {
		throw new VoicePermissionError(
			`Failed to request permission for microphone access: ${String(error)}`,
		);
	});
	if (permission !== "granted")
		throw new VoicePermissionError("Permission not granted for microphone access");
}
