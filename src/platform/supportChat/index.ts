import Intercom, { IntercomContent, Space, Visibility } from "@intercom/intercom-react-native";
import { AppState, Platform } from "react-native";
import { iphoneModule } from "../briskoNative/iphoneModule";
import { settings } from "../settings";
import type { SupportChat } from "./types";

const readKey = () =>
	Platform.OS === "ios" ? settings.INTERCOM_IOS_KEY : settings.INTERCOM_ANDROID_KEY;

/** Whether the support chat still lacks this iPhone's push token, so that answers can't reach the closed app. */
let needsPushToken = false;

/**
 * The chat refuses the token until a user has signed in and allowed notifications. On Android the library gets
 * it by itself.
 */
async function sendPushToken(): Promise<void> {
	if (!iphoneModule || !needsPushToken) return;
	try {
		await Intercom.sendTokenToIntercom(await iphoneModule.pushToken());
		needsPushToken = false;
	} catch {
		// Tried again when the app becomes active, e.g. after the phone's permission dialog.
	}
}

function startSendingPushToken(): void {
	needsPushToken = true;
	void sendPushToken();
}

AppState.addEventListener("change", (state) => {
	if (state === "active") void sendPushToken();
});

let startPromise: Promise<unknown> | undefined;

/** Initialises the service on first use. */
async function startChat(): Promise<typeof Intercom> {
	if (!readKey()) throw new Error("This build has no support chat");
	startPromise ??= initialize();
	await startPromise;
	return Intercom;
}

async function initialize(): Promise<void> {
	try {
		await Intercom.initialize(readKey(), settings.INTERCOM_APP_ID);
	} catch (error) {
		// The next call tries again.
		startPromise = undefined;
		throw error;
	}
	startSendingPushToken();
}

/** For calls without a visible result: does nothing in a build without the service. */
async function callIfAvailable(
	call: (service: typeof Intercom) => Promise<unknown>,
): Promise<void> {
	if (readKey()) await call(await startChat());
}

export const supportChat: SupportChat = {
	signIn: ({ userId, userHash }) =>
		callIfAvailable(async (service) => {
			await service.setUserHash(userHash);
			await service.loginUserWithUserAttributes({ userId });
			startSendingPushToken();
			await service.updateUser({ customAttributes: { "App State": "New" } });
		}),
	signOut: () => callIfAvailable((service) => service.logout()),
	async showHome() {
		const chat = await startChat();
		await chat.presentSpace(Space.home);
	},
	async showMessages() {
		const chat = await startChat();
		await chat.presentSpace(Space.messages);
	},
	async showConversation(id) {
		const chat = await startChat();
		await chat.presentContent(IntercomContent.conversationWithConversationId(id));
	},
	async showNewMessage(text) {
		const chat = await startChat();
		await chat.presentMessageComposer(text);
	},
	event: (name, details) =>
		callIfAvailable((service) =>
			service.logEvent(name, details as Parameters<typeof service.logEvent>[1]),
		),
	allowOwnMessages: () =>
		callIfAvailable((service) => service.setInAppMessageVisibility(Visibility.VISIBLE)),
};
