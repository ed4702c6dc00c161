import { createListeners } from "@/utils/listeners";
import { outside } from "../outside";
import { settings } from "../settings";
import type { ScreenSharing, SharingState } from "./types";

declare module "../outside" {
	interface Questions {
		"does screen sharing start?": boolean;
	}
	interface Reports {
		/** The user's details for support agents; undefined once the service has stopped. */
		"screen sharing offered": Record<string, string> | undefined;
		"screen shown to an agent": boolean;
	}
	interface News {
		"agent asks to see the screen": undefined;
		"agent has gone": undefined;
	}
}

let isStarted = false;
let state: SharingState = "none";
let ask: () => void = () => undefined;
const { listen, tell } = createListeners();

function become(next: SharingState): void {
	if (next === state) return;
	if (next === "active" || state === "active")
		outside.report("screen shown to an agent", next === "active");
	state = next;
	tell();
}

outside.listen("agent asks to see the screen", () => {
	if (!isStarted) return;
	become("requested");
	ask();
});
outside.listen("agent has gone", () => become("none"));

export const screenSharing: ScreenSharing = {
	isAvailable: () => settings.COBROWSE_KEY !== "",
	async start(about) {
		if (!(await outside.ask("does screen sharing start?", true)))
			throw new Error("The service didn't start");
		isStarted = true;
		outside.report("screen sharing offered", about);
	},
	async stop() {
		if (!isStarted) return;
		isStarted = false;
		become("none");
		outside.report("screen sharing offered", undefined);
	},
	onRequest(next) {
		ask = next;
	},
	async allow() {
		if (state === "requested") become("active");
	},
	end: async () => become("none"),
	state: () => state,
	listen,
};

export { Masked } from "./Masked";
