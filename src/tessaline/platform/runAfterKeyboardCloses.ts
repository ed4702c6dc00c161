import { KeyboardController } from "react-native-keyboard-controller";

/** A web page's keyboard may stay open: nothing waits longer for it. */
const KEYBOARD_CLOSE_TIMEOUT_MS = 1000;

/** Closes the phone's keyboard, and calls `action` once everything on the screen is where it stays. */
export function runAfterKeyboardCloses(action: () => void): void {
	if (!KeyboardController.isVisible()) return action();
	const timeout = new Promise<void>((resolve) => setTimeout(resolve, KEYBOARD_CLOSE_TIMEOUT_MS));
	void Promise.race([KeyboardController.dismiss(), timeout]).then(action);
}
