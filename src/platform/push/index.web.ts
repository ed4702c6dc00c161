import { isDeviceOnline } from "@/utils/network";
import { outside } from "../outside";
import type { Push, PushMessage } from "./types";

declare module "../outside" {
	interface Reports {
		"topic subscribed": string;
		"topic unsubscribed": string;
	}
	interface Events {
		/** If the app isn't open, the phone itself shows a message that has a text. */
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

function requireConnection(): void {
	if (!isDeviceOnline()) throw new Error("The push service can't be reached");
}

export const push: Push = {
	onMessage: (listener) =>
		outside.listen("push", ({ app = "open", ...message }) => {
			if (app === "open") return listener(message);
		}),
	onBackgroundMessage: (handler) => {
		handleInBackground = handler;
	},
	async subscribe(topic) {
		requireConnection();
		outside.report("topic subscribed", topic);
	},
	async unsubscribe(topic) {
		requireConnection();
		outside.report("topic unsubscribed", topic);
	},
};

export type { PushMessage } from "./types";
