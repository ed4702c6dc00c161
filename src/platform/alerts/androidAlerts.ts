import { Alert, AppState, Platform } from "react-native";
import type { Alerts } from "./types";

type AlertArguments = Parameters<Alerts["alert"]>;

/** The first alert is on the screen, the others wait. */
const queue: AlertArguments[] = [];

/** Changes whenever an alert is shown or closed. So a callback recognises that it belongs to an earlier display. */
let displayNumber = 0;

function showFirstInQueue(): void {
	const [firstAlert] = queue;
	if (!firstAlert || AppState.currentState === "background") return;
	const [title, message, requestedButtons, options] = firstAlert;
	const buttons = requestedButtons?.length ? requestedButtons : [{ text: "OK" }];
	const cancelButton = buttons.find(({ style }) => style === "cancel");

	displayNumber++;
	const thisDisplay = displayNumber;
	const close = (onClose?: () => void) => {
		// The alert has been shown again since.
		if (thisDisplay !== displayNumber) return;
		displayNumber++;
		queue.shift();
		// Read before `onClose`: an alert that `onClose` adds to an empty queue is shown at once.
		const hasNext = queue.length > 0;
		try {
			onClose?.();
		} finally {
			if (hasNext) showFirstInQueue();
		}
	};
	Alert.alert(
		title,
		message,
		buttons.map((button) => ({ ...button, onPress: () => close(button.onPress) })),
		// Android also closes an alert together with its activity. That counts as "Cancel".
		{ ...options, onDismiss: () => close(cancelButton?.onPress) },
	);
}

/**
 * Android closes an alert when the next one opens, and drops one that is shown while another app is in front:
 * its caller would never get an answer. So alerts are queued, and shown again when the app comes back.
 */
export function showAlertInQueue(...newAlert: AlertArguments): void {
	const [title, message, buttons] = newAlert;
	// A response with several errors raises the same notice for each: one "OK" is enough.
	const isRepeated = queue.some(
		([queuedTitle, queuedMessage]) => queuedTitle === title && queuedMessage === message,
	);
	if (!buttons && isRepeated) return;
	queue.push(newAlert);
	if (queue.length === 1) showFirstInQueue();
}

if (Platform.OS === "android") AppState.addEventListener("change", showFirstInQueue);
