import { AccessibilityInfo, type HostInstance } from "react-native";
import { announce } from "./announce";
import { focusScreenReader } from "./screenReader";

/** What opens later than this after a press wasn't opened by it. In milliseconds. */
const REACTION = 1000;
/** Waits until the screen behind is accessible again. In milliseconds. */
const RETURN = 100;

let pressed: { part: HostInstance; at: number } | undefined;

export function notePress(part: HostInstance | number | null | undefined): void {
	pressed = part && typeof part === "object" ? { part, at: Date.now() } : undefined;
}

/**
 * Moves the focus of a phone's screen reader to the heading of a newly opened layer, once that has stopped moving, or
 * announces its name. The returned function moves the focus back to the element that opened it.
 */
export function enterModal(
	findHeading: () => HostInstance | null | undefined,
	name: string | undefined,
	delay: number,
): () => void {
	const opener = pressed && Date.now() - pressed.at < REACTION ? pressed.part : undefined;
	const enter = () => {
		const heading = findHeading();
		if (heading) focusScreenReader(heading);
		else if (name) announce(name);
	};
	// Read now, since a test may have ended by the time of the timeout.
	const voice = AccessibilityInfo;
	const whenHeard = (run: () => void) =>
		voice.isScreenReaderEnabled().then((isOn) => isOn && run());
	const timer = setTimeout(() => whenHeard(enter), delay);
	return () => {
		clearTimeout(timer);
		if (opener) setTimeout(() => whenHeard(() => focusScreenReader(opener)), RETURN);
	};
}
