/*
 * Plays a sign-in followed by returns to the app, and checks when the push token reaches a mocked
 * chat. The mock refuses the token until the user is both signed in and allowed, so the first
 * attempts must fail quietly.
 */
import { AppState } from "react-native";
import type { SupportChat } from "./types";

/**
 * Jest moves the mocks above the other code and lets their factories use outer variables only if
 * the names start with "mock".
 */
const mockChat = { isSignedIn: false, isAllowed: false, tokens: [] as string[] };
jest.mock("@intercom/intercom-react-native", () => ({
	__esModule: true,
	default: {
		initialize: async () => true,
		setUserHash: async () => true,
		loginUserWithUserAttributes: async () => {
			mockChat.isSignedIn = true;
		},
		updateUser: async () => true,
		async sendTokenToIntercom(token: string) {
			if (!mockChat.isSignedIn || !mockChat.isAllowed) throw new Error("4001");
			mockChat.tokens.push(token);
		},
	},
}));
jest.mock("../briskoNative/iphoneModule", () => ({
	iphoneModule: { pushToken: async () => "a1" },
}));
jest.mock("../settings", () => ({ settings: { INTERCOM_IOS_KEY: "key", INTERCOM_APP_ID: "id" } }));

test("the support chat gets an iPhone's push token as soon as its user allows notifications, without a restart", async () => {
	const listening = jest.spyOn(AppState, "addEventListener");
	// Loaded after the spy is set, because the module adds its listener while it loads.
	const { supportChat } = jest.requireActual<{ supportChat: SupportChat }>("./index");
	const comeBack = async () => {
		for (const [, hear] of listening.mock.calls) hear("active");
		// Lets the pending promises settle, so that the sending has ended.
		await new Promise(setImmediate);
	};
	await supportChat.signIn({ userId: "1", userHash: "2" });
	await comeBack();
	expect(mockChat.tokens).toEqual([]);

	// The user has allowed notifications meanwhile.
	mockChat.isAllowed = true;
	await comeBack();
	// The token has been accepted by now, so this return must not send it again.
	await comeBack();
	expect(mockChat.tokens).toEqual(["a1"]);
});
