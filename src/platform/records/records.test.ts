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

test("a damaged record doesn't affect others, and its text still names the photos that it needs", async () => {
	expect(await openRecords("forms").load()).toEqual([
		{ id: "one" },
		'{"id":"cut off","photo":"1.jpg',
		undefined,
		{ id: "two" },
	]);
});

test("opening the same records again reuses the connection", async () => {
	const opened = jest.requireMock("expo-sqlite/kv-store").SQLiteStorage;
	opened.mockClear();
	for (const name of ["uploads", "drafts", "uploads"]) openRecords(name);
	expect(opened.mock.calls).toEqual([["uploads"], ["drafts"]]);
});
