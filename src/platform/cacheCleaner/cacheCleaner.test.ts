import type { CacheCleaner } from "./types";

const mockHome = "file:///data/Application/B2/";
const mockCache = `${mockHome}Library/Caches/`;
/** The time at which each file was changed. The app was started at 1000. */
const mockFiles = new Map<string, number>();
jest.mock("expo-file-system", () => {
	class File {
		readonly uri: string;
		constructor(uri: string) {
			this.uri = uri;
		}
		get name() {
			return this.uri.split("/").at(-1);
		}
		get modificationTime() {
			return mockFiles.get(this.uri);
		}
		size = 1;
		delete = () => mockFiles.delete(this.uri);
	}
	class Directory {
		readonly uri: string;
		constructor(folder: string | { uri: string }, name = "") {
			this.uri = `${typeof folder === "string" ? folder : folder.uri}${name && `${name}/`}`;
		}
		exists = true;
		list = () =>
			[...mockFiles.keys()]
				.filter((uri) => uri.replace(/[^/]+$/, "") === this.uri)
				.map((uri) => new File(uri));
	}
	const Paths = {
		cache: new Directory(mockCache),
		document: new Directory(`${mockHome}Documents/`),
	};
	return { File, Directory, Paths };
});
jest.mock("../device", () => ({ device: { startedAt: () => 1000 } }));
const mockCamera = { isOpen: false };
jest.mock("../files/cameraState", () => ({ isCameraOpen: () => mockCamera.isOpen }));

const { cacheCleaner }: { cacheCleaner: CacheCleaner } = jest.requireActual("./index.native");
const PHOTO = "0B5A2C1E-6F7D-4B6A-9A53-1E2D3C4B5A69.jpeg";

/** Returns the files that are left, without the common part of their addresses. */
async function clear(files: Record<string, number>, before: number) {
	mockFiles.clear();
	for (const [path, changed] of Object.entries(files)) mockFiles.set(mockHome + path, changed);
	await cacheCleaner.clear((name) => name === "needed.jpg", before);
	return [...mockFiles.keys()].map((uri) => uri.slice(mockHome.length));
}

test("clients' photos are deleted unless they are of this run or of a draft; other libraries' files stay", async () => {
	const stay = {
		"Library/Caches/ImagePicker/needed.jpg": 1,
		"Library/Caches/ImageManipulator/now.jpg": 2000,
		"Library/Caches/ExponentAsset-1.ttf": 1,
		"Library/Caches/com.apple.metal/needed": 1,
		"Documents/kept/1.jpg": 1,
		"tmp/WebKit.log": 1,
	};
	const go = {
		"Library/Caches/ImagePicker/old.jpg": 1,
		"Library/Caches/ImageManipulator/small.jpg": 1,
		"Library/Caches/Shared/invoice.pdf": 1,
		"Library/Caches/uploads/body": 1,
		"Library/Caches/VisionCamera_17.jpg": 1,
		[`tmp/${PHOTO}`]: 1,
	};
	expect(await clear({ ...go, ...stay }, 1000)).toEqual(Object.keys(stay));
});

test("a logout also deletes new files, except those of running uploads", async () => {
	const files = { "Library/Caches/ImagePicker/now.jpg": 2000, "Library/Caches/uploads/body": 2000 };
	expect(await clear(files, 3000)).toEqual(["Library/Caches/uploads/body"]);
});

test("a photo taken while Android had ended the app isn't deleted", async () => {
	mockCamera.isOpen = true;
	const lost = "Library/Caches/ImagePicker/lost.jpg";
	expect(await clear({ [lost]: 1 }, 1000)).toEqual([lost]);
});
