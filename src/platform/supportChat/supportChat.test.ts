import { AppState } from "react-native";
import type { SupportChat } from "./types";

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
jest.mock("../briskoNative/own", () => ({ own: { pushToken: async () => "a1" } }));
jest.mock("../settings", () => ({ settings: { INTERCOM_IOS_KEY: "key", INTERCOM_APP_ID: "id" } }));

test("the support's answers find an iPhone as soon as its owner lets them, without a new start", async () => {
	const listening = jest.spyOn(AppState, "addEventListener");
	const { supportChat } = jest.requireActual<{ supportChat: SupportChat }>("./index");
	const comeBack = async () => {
		for (const [, hear] of listening.mock.calls) hear("active");
		await new Promise(setImmediate);
	};
	await supportChat.signIn({ userId: "1", userHash: "2" });
	await comeBack();
	expect(mockChat.tokens).toEqual([]);

	// The phone has asked meanwhile.
	mockChat.isAllowed = true;
	await comeBack();
	await comeBack();
	expect(mockChat.tokens).toEqual(["a1"]);
});
