/*
 * Shows alerts in a browser as dialogs and reports each one through `outside`, which can also
 * answer them. A click and an outside answer both go through `pressButton`, so they have the same
 * effect.
 */
import { outside } from "../outside";
import { showAlertDialog } from "./dialog";
import type { Alerts } from "./types";

declare module "../outside" {
	interface Reports {
		"alert shown": { title: string; message?: string; buttons: string[] };
	}
	interface Events {
		/** Presses the button with this text on the front alert, for tests without a page. */
		"alert answered": string;
	}
}

interface OpenAlert {
	press(text: string): void;
}

/**
 * In the order of opening, so the last one is in front.
 */
const openAlerts: OpenAlert[] = [];
outside.listen("alert answered", (text) => openAlerts.at(-1)?.press(text));

export const alerts: Alerts = {
	alert(title, message, requestedButtons, { cancelable = false } = {}) {
		const buttons = requestedButtons?.length ? requestedButtons : [{ text: "OK" }];
		const close = () => {
			openAlerts.splice(openAlerts.indexOf(openAlert), 1);
			removeDialog?.();
		};
		const pressButton = (button: (typeof buttons)[number]) => {
			// Closes first, so that an alert opened by `onPress` finds this one already gone.
			close();
			button.onPress?.();
		};

		const openAlert: OpenAlert = {
			press(text) {
				const button = buttons.find((candidate) => candidate.text === text);
				if (!button) throw new Error(`The alert "${title}" has no button "${text}"`);
				pressButton(button);
			},
		};
		openAlerts.push(openAlert);
		outside.report("alert shown", { title, message, buttons: buttons.map(({ text }) => text) });
		// Without a document there is no dialog, and only "alert answered" can press a button.
		const removeDialog = globalThis.document
			? showAlertDialog({
					title,
					message,
					buttons,
					onButtonPress: pressButton,
					onDismiss: cancelable ? close : undefined,
				})
			: undefined;
	},
};
