import { outside } from "../outside";
import type { Push, PushMessage } from "./types";

declare module "../outside" {
	interface Questions {
		"change a topic?": true;
	}
	interface Reports {
		"topic subscribed": string;
		"topic unsubscribed": string;
	}
	interface News {
		/** While the app isn't open, the phone itself shows what has a text. */
		push: PushMessage & { app?: "open" | "background" };
	}
}

let handleInBackground: ((message: PushMessage) => Promise<unknown>) | undefined;

outside.listen("push", async ({ app = "open", ...message }) => {
	if (app === "open") return;
	const { notification, data } = message;
	if (notification) {
		const id = `push-${Date.now()}-${Math.random()}`;
		await outside.send("notice from afar", { id, ...notification, data: data ?? {} });
	}
	await handleInBackground?.(message);
});

export const push: Push = {
	onMessage: (listener) =>
		outside.listen("push", ({ app = "open", ...message }) =>
			app === "open" ? listener(message) : undefined,
		),
	onBackgroundMessage: (handler) => {
		handleInBackground = handler;
	},
	async subscribe(topic) {
		await outside.ask("change a topic?", true);
		outside.report("topic subscribed", topic);
	},
	async unsubscribe(topic) {
		await outside.ask("change a topic?", true);
		outside.report("topic unsubscribed", topic);
	},
};

export type { Push, PushMessage } from "./types";
