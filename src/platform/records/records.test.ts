import type { Records } from "./types";

const mockRows = new Map([
	["one", '{"id":"one"}'],
	["cut off", '{"id":"cut off","photo":"1.jpg'],
	["too large", ""],
	["two", '{"id":"two"}'],
]);
jest.mock("expo-file-system", () => ({}));
jest.mock("expo-sqlite/kv-store", () => ({
	SQLiteStorage: jest.fn(() => ({
		getAllKeysSync: () => [...mockRows.keys()],
		getItemSync: (key: string) => {
			if (!mockRows.get(key)) throw new Error("Row too big to fit into CursorWindow");
			return mockRows.get(key);
		},
	})),
}));

const { openRecords } = jest.requireActual<{ openRecords: (name: string) => Records }>(
	"./index.native",
);

test("a damaged record hides no other, and still says which photos it needs", async () => {
	expect(await openRecords("forms").load()).toEqual([
		{ id: "one" },
		'{"id":"cut off","photo":"1.jpg',
		undefined,
		{ id: "two" },
	]);
});

test("who opens the same records again gets the connection that is there", async () => {
	const opened = jest.requireMock("expo-sqlite/kv-store").SQLiteStorage;
	opened.mockClear();
	for (const name of ["uploads", "drafts", "uploads"]) openRecords(name);
	expect(opened.mock.calls).toEqual([["uploads"], ["drafts"]]);
});
