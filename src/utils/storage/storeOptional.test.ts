import { kv } from "@/platform/kv";
import { storage, storeOptional } from ".";

test("a full store doesn't interrupt the user", () => {
	jest.spyOn(kv, "write").mockImplementation(() => {
		throw new Error("QuotaExceededError");
	});
	expect(() => storeOptional("choice", "List")).not.toThrow();
	expect(() => storage.write("choice", "List")).toThrow("QuotaExceededError");
});
