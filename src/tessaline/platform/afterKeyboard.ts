import { KeyboardController } from "react-native-keyboard-controller";

/** A web page's keyboard may stay open: nothing waits longer for it, in milliseconds. */
const PATIENCE = 1000;

/** Closes the phone's keyboard, and calls `go` once everything on the screen is where it stays. */
export function afterKeyboard(go: () => void): void {
	if (!KeyboardController.isVisible()) return go();
	const late = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE));
	void Promise.race([KeyboardController.dismiss(), late]).then(go);
}
