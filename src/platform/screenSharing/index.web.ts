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
	interface Events {
		"agent asks to see the screen": undefined;
		"agent has gone": undefined;
	}
}

let isStarted = false;
let state: SharingState = "none";
let handleRequest: () => void = () => undefined;
const listeners = createListeners();

function changeState(newState: SharingState): void {
	if (newState === state) return;
	if (newState === "active" || state === "active")
		outside.report("screen shown to an agent", newState === "active");
	state = newState;
	listeners.notify();
}

outside.listen("agent asks to see the screen", () => {
	if (!isStarted) return;
	changeState("requested");
	handleRequest();
});
outside.listen("agent has gone", () => changeState("none"));

export const screenSharing: ScreenSharing = {
	isAvailable: () => settings.COBROWSE_KEY !== "",
	async start(about) {
		const hasStarted = await outside.ask("does screen sharing start?", true);
		if (!hasStarted) throw new Error("The service didn't start");
		isStarted = true;
		outside.report("screen sharing offered", about);
	},
	async stop() {
		if (!isStarted) return;
		isStarted = false;
		changeState("none");
		outside.report("screen sharing offered", undefined);
	},
	onRequest(newHandler) {
		handleRequest = newHandler;
	},
	async allow() {
		if (state === "requested") changeState("active");
	},
	end: async () => changeState("none"),
	state: () => state,
	listen: listeners.subscribe,
};

export { Masked } from "./Masked";
