import { AccessibilityInfo } from "react-native";

/** A phone first says what took the focus, and would drop what comes at the same moment. */
const DELAY = 100;

/**
 * Says it aloud after what is being said. Only for phones: in browsers the live regions of a page speak. With
 * `isLasting` an iPhone says it to its end also when another screen opens meanwhile, whose name would cut it off.
 */
export function announce(message: string, isLasting = false): void {
	// The voice is looked up now, as a test may be over by then.
	const voice = AccessibilityInfo;
	const manner = isLasting ? ({ queue: true, priority: "high" } as const) : { queue: true };
	setTimeout(() => voice.announceForAccessibilityWithOptions(message, manner), DELAY);
}
