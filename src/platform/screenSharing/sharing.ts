import type CobrowseIO from "cobrowse-sdk-react-native";
import type { Session } from "cobrowse-sdk-react-native";
import type { ComponentType } from "react";
import type { ViewProps } from "react-native";
import { inTime } from "@/utils/inTime";
import { createListeners } from "@/utils/listeners";
import { settings } from "../settings";
import type { ScreenSharing, SharingState } from "./types";

let hidingView: ComponentType<ViewProps> | undefined;
/** The view to put around what an agent mustn't see; there is none before an agent may ask. */
export const getHidingView = () => hidingView;

let ask: () => void = () => undefined;
let session: Session | undefined;
let state: SharingState = "none";
const { listen, tell } = createListeners();

function follow(next: Session): void {
	session = next.isEnded() ? undefined : next;
	state = next.isActive() ? "active" : next.isEnded() ? "none" : "requested";
	tell();
}

let loading: Promise<typeof CobrowseIO> | undefined;

/** It draws a question of its own as soon as it is loaded, unless somebody takes its place. */
async function load(): Promise<typeof CobrowseIO> {
	const { default: service, Redacted } = await import("cobrowse-sdk-react-native");
	hidingView = Redacted;
	// What is typed into a processor's page is no business of the agent either.
	service.webviewRedactedViews = ["input", "textarea", "select"];
	// Beyond the app nothing is hidden from him, and an Android would let him look there unasked.
	service.capabilities = ["drawing", "keypress", "laser", "pointer"];
	service.handleSessionRequest = (next) => {
		follow(next);
		ask();
	};
	service.addListener("session.updated", follow);
	service.addListener("session.ended", follow);
	return service;
}

export const screenSharing: ScreenSharing = {
	isAvailable: () => settings.COBROWSE_KEY !== "",
	async start(about) {
		loading ??= load();
		const service = await loading;
		service.license = settings.COBROWSE_KEY;
		service.customData = about;
		service.start();
	},
	async stop() {
		if (!loading) return;
		const service = await loading;
		// On a dead line the service must stop all the same.
		if (session) await inTime(session.end(), 2000).catch(() => undefined);
		service.stop();
		session = undefined;
		state = "none";
		tell();
	},
	onRequest(next) {
		ask = next;
	},
	allow: async () => session?.activate(),
	end: async () => session?.end(),
	state: () => state,
	listen,
};
