import { AppState } from "react-native";
import type { PushMessage } from "./types";

let mockTask: (payload: object) => void;
jest.mock("../notices/backgroundTask", () => ({
	onBackgroundNotice: (handle: typeof mockTask) => {
		mockTask = handle;
	},
}));
jest.mock("../telemetry", () => ({ print: () => undefined }));
jest.mock("expo-notifications", () => ({
	addNotificationReceivedListener: () => ({ remove: () => undefined }),
}));

test("an open iPhone app receives messages of data only, which the phone passes only to the background task", () => {
	const { push } = jest.requireActual<typeof import("./index")>("./index");
	Object.defineProperty(AppState, "currentState", { value: "active" });
	const heard: PushMessage[] = [];
	const inBackground = jest.fn();
	push.onMessage((message) => heard.push(message));
	push.onBackgroundMessage(inBackground);

	const data = { type: "Data Message" };
	mockTask({ data, notification: null, aps: { "content-available": 1 } });
	expect(heard).toEqual([{ data, notification: undefined }]);
	// A message with a text reaches the listener directly.
	mockTask({ data, notification: { title: "Approved" }, aps: {} });
	expect(heard).toHaveLength(1);
	expect(inBackground).not.toHaveBeenCalled();
});
