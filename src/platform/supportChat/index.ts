import Intercom, { IntercomContent, Space, Visibility } from "@intercom/intercom-react-native";
import { AppState, Platform } from "react-native";
import { own } from "../briskoNative/own";
import { settings } from "../settings";
import type { SupportChat } from "./types";

const key = () =>
	Platform.OS === "ios" ? settings.INTERCOM_IOS_KEY : settings.INTERCOM_ANDROID_KEY;

/** Whether the support chat still lacks this iPhone's push token, so that answers can't reach the closed app. */
let lacksToken = false;

/**
 * The chat refuses the token until a user has signed in and allowed notifications. On Android the library gets
 * it by itself.
 */
async function handOverToken(): Promise<void> {
	if (!own || !lacksToken) return;
	try {
		await Intercom.sendTokenToIntercom(await own.pushToken());
		lacksToken = false;
	} catch {
		// Tried again when the app becomes active, e.g. after the phone's permission dialog.
	}
}

function offerToken(): void {
	lacksToken = true;
	void handOverToken();
}

AppState.addEventListener("change", (state) => state === "active" && void handOverToken());

let started: Promise<unknown> | undefined;

/** Initialises the service on first use. */
async function chat(): Promise<typeof Intercom> {
	if (!key()) throw new Error("This build has no support chat");
	started ??= Intercom.initialize(key(), settings.INTERCOM_APP_ID).then(offerToken, (error) => {
		started = undefined;
		throw error;
	});
	await started;
	return Intercom;
}

/** For calls without a visible result: does nothing in a build without the service. */
async function quietly(act: (service: typeof Intercom) => Promise<unknown>): Promise<void> {
	if (key()) await act(await chat());
}

export const supportChat: SupportChat = {
	signIn: ({ userId, userHash }) =>
		quietly(async (service) => {
			await service.setUserHash(userHash);
			await service.loginUserWithUserAttributes({ userId });
			offerToken();
			await service.updateUser({ customAttributes: { "App State": "New" } });
		}),
	signOut: () => quietly((service) => service.logout()),
	async showHome() {
		await (await chat()).presentSpace(Space.home);
	},
	async showMessages() {
		await (await chat()).presentSpace(Space.messages);
	},
	async showConversation(id) {
		await (await chat()).presentContent(IntercomContent.conversationWithConversationId(id));
	},
	async showNewMessage(text) {
		await (await chat()).presentMessageComposer(text);
	},
	event: (name, details) =>
		quietly((service) => service.logEvent(name, details as Parameters<typeof service.logEvent>[1])),
	allowOwnMessages: () =>
		quietly((service) => service.setInAppMessageVisibility(Visibility.VISIBLE)),
};
