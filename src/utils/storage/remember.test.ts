import { kv } from "@/platform/kv";
import { remember, storage } from ".";

test("a full store doesn't interrupt the user", () => {
	jest.spyOn(kv, "write").mockImplementation(() => {
		throw new Error("QuotaExceededError");
	});
	expect(() => remember("choice", "List")).not.toThrow();
	expect(() => storage.write("choice", "List")).toThrow("QuotaExceededError");
});
