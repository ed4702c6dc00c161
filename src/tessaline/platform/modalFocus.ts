import { AccessibilityInfo, type HostInstance } from "react-native";
import { announceOnPhone } from "./announceOnPhone";
import { focusScreenReader } from "./screenReader";

/** What opens later than this after a press wasn't opened by it. */
const OPENED_BY_PRESS_MS = 1000;
/** Waits until the screen behind is accessible again. */
const FOCUS_RETURN_DELAY_MS = 100;

let lastPress: { element: HostInstance; pressedAt: number } | undefined;

export function rememberPressedElement(element: HostInstance | number | null | undefined): void {
	lastPress =
		element && typeof element === "object" ? { element, pressedAt: Date.now() } : undefined;
}

/**
 * Moves the focus of a phone's screen reader to the heading of a newly opened layer, once that has stopped moving, or
 * announces its name. The returned function moves the focus back to the element that opened it.
 */
export function focusOpenedLayer(
	findHeading: () => HostInstance | null | undefined,
	name: string | undefined,
	delay: number,
): () => void {
	const isOpenedByPress = lastPress && Date.now() - lastPress.pressedAt < OPENED_BY_PRESS_MS;
	const opener = isOpenedByPress ? lastPress?.element : undefined;
	const focusLayer = () => {
		const heading = findHeading();
		if (heading) focusScreenReader(heading);
		else if (name) announceOnPhone(name);
	};
	// Read now, since a test may have ended by the time of the timeout.
	const accessibilityInfo = AccessibilityInfo;
	const runWithScreenReader = async (action: () => void) => {
		const isOn = await accessibilityInfo.isScreenReaderEnabled();
		if (isOn) action();
	};
	const timer = setTimeout(() => runWithScreenReader(focusLayer), delay);
	return () => {
		clearTimeout(timer);
		if (!opener) return;
		const focusOpener = () => runWithScreenReader(() => focusScreenReader(opener));
		setTimeout(focusOpener, FOCUS_RETURN_DELAY_MS);
	};
}
