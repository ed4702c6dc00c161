import type { Pictures } from "./types";

jest.mock("expo-file-system", () => ({ File: class {} }));
jest.mock("expo-image-manipulator", () => ({ SaveFormat: { JPEG: "jpeg", PNG: "png" } }));
jest.mock("./redraw", () => ({
	redraw: async (uri: string, size: object) => ({ ...size, uri: `${uri}, redrawn` }),
}));

const { pictures }: { pictures: Pictures } = jest.requireActual("./index.native");

it.each([
	["a phone's own format, though it is small", "HEIC", "image/heic", 800, "image/jpeg", "roof.jpg"],
	["a small photo stays", "jpeg", "image/jpeg", 800, "image/jpeg", "roof.jpeg"],
	["a large drawing", "png", "image/png", 4000, "image/png", "roof.png"],
])("sends pictures in a common format: %s", async (_, ending, type, width, sent, fileName) => {
	const picture = { uri: "here", fileName: `roof.${ending}`, type, width, height: 600 };
	const ready = await pictures.prepare(picture, { longestSide: 1080 });
	expect(ready).toMatchObject({ type: sent, fileName });
	expect(ready.uri === "here").toBe(type === "image/jpeg");
});
