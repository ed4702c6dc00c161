import { outside } from "../outside";
import { drawAlert } from "./dialog";
import type { Alerts } from "./types";

declare module "../outside" {
	interface Reports {
		"alert shown": { title: string; message?: string; buttons: string[] };
	}
	interface News {
		/** Presses the button with this text on the front alert, for tests without a page. */
		"alert answered": string;
	}
}

interface OpenAlert {
	press(text: string): void;
}

const open: OpenAlert[] = [];
outside.listen("alert answered", (text) => open.at(-1)?.press(text));

export const alerts: Alerts = {
	alert(title, message, given, { cancelable = false, onDismiss } = {}) {
		const buttons = given?.length ? given : [{ text: "OK" }];
		const close = () => {
			open.splice(open.indexOf(alert), 1);
			remove?.();
		};
		const answer = (button: (typeof buttons)[number]) => {
			close();
			button.onPress?.();
		};
		const dismiss = () => {
			close();
			onDismiss?.();
		};
		const alert: OpenAlert = {
			press(text) {
				const button = buttons.find((candidate) => candidate.text === text);
				if (!button) throw new Error(`The alert "${title}" has no button "${text}"`);
				answer(button);
			},
		};
		open.push(alert);
		outside.report("alert shown", { title, message, buttons: buttons.map(({ text }) => text) });
		const remove = globalThis.document
			? drawAlert({ title, message, buttons, answer, dismiss: cancelable ? dismiss : undefined })
			: undefined;
	},
};
