import { AccessibilityInfo } from "react-native";

/** A phone first says what took the focus, and would drop what comes at the same moment. */
const DELAY = 100;

/** Says it aloud after what is being said. Only for phones: in browsers the live regions of a page speak. */
export function announce(message: string): void {
	// The voice is looked up now, as a test may be over by then.
	const voice = AccessibilityInfo;
	setTimeout(() => voice.announceForAccessibilityWithOptions(message, { queue: true }), DELAY);
}
