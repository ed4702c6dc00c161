import type { Records } from "./types";

const mockRows = new Map([
	["one", '{"id":"one"}'],
	["cut off", '{"id":"cut off","photo":"1.jpg'],
	["too large", ""],
	["two", '{"id":"two"}'],
]);
jest.mock("expo-file-system", () => ({}));
jest.mock("expo-sqlite/kv-store", () => ({
	SQLiteStorage: class {
		getAllKeysAsync = async () => [...mockRows.keys()];
		getItemAsync = async (key: string) => {
			if (!mockRows.get(key)) throw new Error("Row too big to fit into CursorWindow");
			return mockRows.get(key);
		};
	},
}));

test("a damaged record hides no other, and still says which photos it needs", async () => {
	const { openRecords } = jest.requireActual<{ openRecords: (name: string) => Records }>(
		"./index.native",
	);
	expect(await openRecords("forms").load()).toEqual([
		{ id: "one" },
		'{"id":"cut off","photo":"1.jpg',
		undefined,
		{ id: "two" },
	]);
});
