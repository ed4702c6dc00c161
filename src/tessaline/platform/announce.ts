import { AccessibilityInfo } from "react-native";

/** A phone first reads the newly focused element, and would drop an announcement at the same moment. In milliseconds. */
const FOCUS_READING_MS = 100;

/**
 * Announces a message after the current speech. Only on phones; web pages use live regions. With `isLasting`, iOS
 * finishes the message even if another screen opens, whose title would otherwise interrupt it.
 */
export function announce(message: string, isLasting = false): void {
	// Read now, since a test may have ended by the time of the timeout.
	const screenReader = AccessibilityInfo;
	const options = isLasting ? ({ queue: true, priority: "high" } as const) : { queue: true };
	setTimeout(
		() => screenReader.announceForAccessibilityWithOptions(message, options),
		FOCUS_READING_MS,
	);
}
