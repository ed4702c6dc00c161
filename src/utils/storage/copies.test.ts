import { ACCOUNT_STORAGE_KEY, forgetCopies, readCopy, rememberCopy, storage } from ".";

test("a remembered copy is read by the version that wrote it, and by no other", () => {
	rememberCopy(ACCOUNT_STORAGE_KEY, { name: "Greenfield" });
	expect(readCopy(ACCOUNT_STORAGE_KEY)).toEqual({ name: "Greenfield" });

	const others = [{ name: "Greenfield" }, { name: 5, copyVersion: 99 }, "5", "null", "{half", "[]"];
	for (const other of others) {
		storage.write(ACCOUNT_STORAGE_KEY, other);
		expect(readCopy(ACCOUNT_STORAGE_KEY)).toBeUndefined();
	}
});

test("what a failed start forgets is copies only", () => {
	rememberCopy(ACCOUNT_STORAGE_KEY, { name: "Greenfield" });
	storage.write("graphql-operation-1", "a clock-in");
	storage.write("localCache:1:2:ClientCreate", "half typed");
	forgetCopies();
	expect(storage.getAllKeys().sort()).toEqual([
		"graphql-operation-1",
		"localCache:1:2:ClientCreate",
	]);
});
