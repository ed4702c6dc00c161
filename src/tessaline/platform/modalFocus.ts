import { AccessibilityInfo, type HostInstance, type Text, type View } from "react-native";
import { announce } from "./announce";
import { focusScreenReader } from "./screenReader";

type Part = View | Text | HostInstance;

/** What opens later than that after a press wasn't opened by it. */
const REACTION = 1000;
/** The screen behind has to be there again first. */
const RETURN = 100;

let pressed: { part: Part; at: number } | undefined;

export function notePress(part: Part | null | undefined): void {
	pressed = part ? { part, at: Date.now() } : undefined;
}

/**
 * Takes a phone's screen reader to the heading of what has opened over the screen, once that stands still,
 * or says its name; the answer brings it back to what was pressed for it.
 */
export function enterModal(
	findHeading: () => Part | null | undefined,
	name: string | undefined,
	delay: number,
): () => void {
	const opener = pressed && Date.now() - pressed.at < REACTION ? pressed.part : undefined;
	const enter = () => {
		const heading = findHeading();
		if (heading) focusScreenReader(heading as View);
		else if (name) announce(name);
	};
	// Looked up now, as a test may be over by then.
	const voice = AccessibilityInfo;
	const whenHeard = (run: () => void) =>
		voice.isScreenReaderEnabled().then((isOn) => isOn && run());
	const timer = setTimeout(() => whenHeard(enter), delay);
	return () => {
		clearTimeout(timer);
		if (opener) setTimeout(() => whenHeard(() => focusScreenReader(opener as View)), RETURN);
	};
}
