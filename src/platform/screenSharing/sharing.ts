import type CobrowseIO from "cobrowse-sdk-react-native";
import type { Session } from "cobrowse-sdk-react-native";
import type { ComponentType } from "react";
import type { ViewProps } from "react-native";
import { createListeners } from "@/utils/listeners";
import { withTimeout } from "@/utils/withTimeout";
import { settings } from "../settings";
import type { ScreenSharing, SharingState } from "./types";

const SESSION_END_TIMEOUT_MS = 2000;

let hidingView: ComponentType<ViewProps> | undefined;
/** The component that hides its children from a support agent; undefined until the library has loaded. */
export const getHidingView = () => hidingView;

let handleRequest: () => void = () => undefined;
let session: Session | undefined;
let state: SharingState = "none";
const listeners = createListeners();

function stateOf(newSession: Session): SharingState {
	if (newSession.isActive()) return "active";
	return newSession.isEnded() ? "none" : "requested";
}

function updateSession(newSession: Session): void {
	session = newSession.isEnded() ? undefined : newSession;
	state = stateOf(newSession);
	listeners.notify();
}

let servicePromise: Promise<typeof CobrowseIO> | undefined;

/** Loads the library and replaces its own dialog for an agent's request, which would appear otherwise. */
async function load(): Promise<typeof CobrowseIO> {
	const { default: service, Redacted } = await import("cobrowse-sdk-react-native");
	hidingView = Redacted;
	// Input on a payment processor's pages is hidden from agents too.
	service.webviewRedactedViews = ["input", "textarea", "select"];
	// Leaves out the full-device view: outside the app nothing is hidden, and Android would allow it without asking.
	service.capabilities = ["drawing", "keypress", "laser", "pointer"];
	service.handleSessionRequest = (newSession) => {
		updateSession(newSession);
		handleRequest();
	};
	service.addListener("session.updated", updateSession);
	service.addListener("session.ended", updateSession);
	return service;
}

export const screenSharing: ScreenSharing = {
	isAvailable: () => settings.COBROWSE_KEY !== "",
	async start(userDetails) {
		servicePromise ??= load();
		const service = await servicePromise;
		service.license = settings.COBROWSE_KEY;
		service.customData = userDetails;
		service.start();
	},
	async stop() {
		if (!servicePromise) return;
		const service = await servicePromise;
		// The service has to stop even without a connection.
		if (session) await withTimeout(session.end(), SESSION_END_TIMEOUT_MS).catch(() => undefined);
		service.stop();
		session = undefined;
		state = "none";
		listeners.notify();
	},
	onRequest(newHandler) {
		handleRequest = newHandler;
	},
	allow: async () => session?.activate(),
	end: async () => session?.end(),
	state: () => state,
	listen: listeners.subscribe,
};
