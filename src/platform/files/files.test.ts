import type { Files } from "./types";

const mockStored = new Map<string, string>();
jest.mock("../kv", () => ({
	kv: {
		read: (key: string) => mockStored.get(key) ?? null,
		write: (key: string, text: string) => mockStored.set(key, text),
		remove: (key: string) => mockStored.delete(key),
	},
}));

const mockKept: string[] = [];
jest.mock("expo-media-library", () => ({
	requestPermissionsAsync: async () => ({ granted: true }),
	Asset: { create: async (uri: string) => mockKept.push(uri) },
}));

const mockPhoto = { uri: "file:///cache/1.jpg", width: 4, height: 3, fileSize: 9 };
jest.mock("expo-image-picker", () => ({
	// Android ends the app meanwhile, so the picker never returns.
	launchCameraAsync: () => new Promise(() => undefined),
	launchImageLibraryAsync: async () => ({ canceled: true }),
	getPendingResultAsync: async () => ({ canceled: false, assets: [mockPhoto] }),
}));
const mockFolder = "file:///var/mobile/Containers/Data/Application/";
jest.mock("expo-file-system", () => ({
	Paths: { cache: { uri: `${mockFolder}B2/Library/Caches/` } },
	File: class {
		exists: boolean;
		constructor(uri: string) {
			if (!uri.startsWith("file:")) throw new Error("Wrong type");
			this.exists = uri === `${mockFolder}B2/Library/Caches/ImagePicker/1.jpg`;
		}
	},
}));

test("a photo taken while Android had ended the app is saved to the gallery", async () => {
	const { files } = jest.requireActual<{ files: Files }>("./index.native");
	await files.chooseMedia("photo", 1);
	expect(mockKept).toEqual([]);

	void files.takeWithCamera("photo");
	await new Promise(setImmediate);
	await files.chooseMedia("photo", 1);
	await files.chooseMedia("photo", 1);
	expect(mockKept).toEqual([mockPhoto.uri]);
});

test("a draft's photo is found after an update has moved the app's folder", async () => {
	const { files } = jest.requireActual<{ files: Files }>("./index.native");
	const uri = `${mockFolder}B2/Library/Caches/ImagePicker/1.jpg`;
	expect(await files.find(`${mockFolder}A1/Library/Caches/ImagePicker/1.jpg`)).toEqual({ uri });
	expect(await files.find(`${mockFolder}A1/Library/Caches/ImagePicker/2.jpg`)).toBeUndefined();
	// A draft looks up all its files, even one that has already been replaced by the service's copy.
	expect(await files.find("https://storage.example/1.jpg")).toBeUndefined();
});
