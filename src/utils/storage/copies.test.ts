import { kv } from "@/platform/kv";
import {
	ACCOUNT_STORAGE_KEY,
	deleteCopies,
	readCopy,
	readStoredDay,
	SESSION_STORAGE_KEY,
	storage,
	storeCopy,
	writeStoredDay,
} from ".";

test("a copy is read only by the version that wrote it", () => {
	storeCopy(ACCOUNT_STORAGE_KEY, { name: "Greenfield" });
	expect(readCopy(ACCOUNT_STORAGE_KEY)).toEqual({ name: "Greenfield" });

	const others = [{ name: "Greenfield" }, { name: 5, copyVersion: 99 }, "5", "null", "{half", "[]"];
	for (const other of others) {
		storage.write(ACCOUNT_STORAGE_KEY, other);
		expect(readCopy(ACCOUNT_STORAGE_KEY)).toBeUndefined();
	}
});

test("after a failed start only copies are deleted", () => {
	storeCopy(ACCOUNT_STORAGE_KEY, { name: "Greenfield" });
	storage.write("graphql-operation-1", "a clock-in");
	storage.write("localCache:1:2:ClientCreate", "half typed");
	deleteCopies();
	expect(storage.getAllKeys().sort()).toEqual([
		"graphql-operation-1",
		"localCache:1:2:ClientCreate",
	]);
});

test("a user's day is read by no other user, and an older copy is deleted if the new one finds no room", () => {
	const signIn = (userId: string) => storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId });
	const copy = {
		name: "Visit",
		variables: {},
		data: { visit: "Gate code 4711" },
		day: "",
		takenAt: 1,
	};
	signIn("2");
	writeStoredDay({}, [JSON.stringify(copy)]);
	expect(readStoredDay()?.copies).toEqual([copy]);
	signIn("3");
	expect(readStoredDay()).toBeUndefined();

	signIn("2");
	jest.spyOn(kv, "write").mockImplementationOnce(() => {
		throw new Error("QuotaExceededError");
	});
	writeStoredDay({}, [JSON.stringify({ ...copy, takenAt: 2 })]);
	expect(readStoredDay()).toBeUndefined();
});
