import { Platform } from "react-native";
import type { Files } from "./types";

const mockCloud = {
	name: "Plan.pdf",
	mimeType: "application/pdf",
	uri: "content://drive/1",
	size: 9,
};
const mockAsked = jest.fn(async (_options: object) => ({ assets: [mockCloud] }));
jest.mock("expo-document-picker", () => ({ getDocumentAsync: mockAsked }));

jest.mock("expo-media-library", () => ({}));

let mockArrive = () => {};
jest.mock("expo-file-system", () => {
	const joined = (parts: (string | { uri: string })[]) =>
		parts.map((part) => (typeof part === "string" ? part : part.uri)).join("/");
	class Place {
		uri: string;
		constructor(...parts: (string | { uri: string })[]) {
			this.uri = joined(parts);
		}
		create() {}
		copy = () => new Promise<void>((resolve) => (mockArrive = resolve));
	}
	return { Paths: { cache: { uri: "file:///cache" } }, File: Place, Directory: Place };
});

test("on Android the app itself copies a document from the cloud, and reports that it takes a while", async () => {
	jest.useFakeTimers();
	jest.replaceProperty(Platform, "OS", "android");
	const { files } = jest.requireActual<{ files: Files }>("./index.native");
	const onWait = jest.fn();
	const chosen = files.chooseDocuments({ multiple: false, onWait });
	await jest.advanceTimersByTimeAsync(500);
	expect(mockAsked.mock.lastCall?.[0]).toMatchObject({ copyToCacheDirectory: false });
	expect(onWait).not.toHaveBeenCalled();
	await jest.advanceTimersByTimeAsync(1000);
	expect(onWait).toHaveBeenCalledTimes(1);
	mockArrive();
	const uri = expect.stringMatching(/^file:\/\/\/cache\/DocumentPicker\/[^/]+\.pdf$/);
	expect(await chosen).toMatchObject([{ fileName: "Plan.pdf", uri }]);
});
