import { kv } from "@/platform/kv";
import { remember, storage } from ".";

test("a full store stops nobody from going on", () => {
	jest.spyOn(kv, "write").mockImplementation(() => {
		throw new Error("QuotaExceededError");
	});
	expect(() => remember("choice", "List")).not.toThrow();
	expect(() => storage.write("choice", "List")).toThrow("QuotaExceededError");
});
