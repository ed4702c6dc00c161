import { AccessibilityInfo } from "react-native";

/** A phone first reads the newly focused element, and would drop an announcement at the same moment. */
const FOCUS_READING_MS = 100;

interface AnnouncementOptions {
	/** iOS finishes the message even if another screen opens, whose title would otherwise interrupt it. */
	isFinishedFirst?: boolean;
}

/** Announces a message after the current speech. */
export function announceOnPhone(message: string, { isFinishedFirst }: AnnouncementOptions = {}) {
	// Read now, since a test may have ended by the time of the timeout.
	const screenReader = AccessibilityInfo;
	const options = isFinishedFirst ? ({ queue: true, priority: "high" } as const) : { queue: true };
	setTimeout(
		() => screenReader.announceForAccessibilityWithOptions(message, options),
		FOCUS_READING_MS,
	);
}
