import { PERSISTED_OPERATION_PREFIX, storage } from "./index";

beforeEach(() => storage.multiRemove(storage.getAllKeys()));

test("a stored value is read back in the same type", () => {
	storage.write("record", { name: "Ann", visits: [1, 2] });
	expect(storage.readObject("record")).toEqual({ name: "Ann", visits: [1, 2] });
	expect(storage.readString("record")).toBe('{"name":"Ann","visits":[1,2]}');

	storage.write("json text", '{"admin":true}');
	expect(storage.readObject("json text")).toEqual({ admin: true });

	expect(storage.readBoolean("flag")).toBeUndefined();
	storage.write("flag", false);
	expect(storage.readBoolean("flag")).toBe(false);

	storage.write("broken", "{half a rec");
	expect(storage.readObject("broken")).toBeUndefined();
});

describe("a logout", () => {
	const unsent = `${PERSISTED_OPERATION_PREFIX}-1b2c`;
	const kept = [
		unsent,
		"localCache:MzQ=:schedule",
		"localCache:34:TimeSheetClockedInState",
		"app locale language key",
		"remoteConfig:lastAppVersionSeen",
		"posSignupDeadline",
		"12:34:@hasSeenNotificationPrompt",
		"paymentUnderWay:12:34:MTIz",
		"localCache:12:34:visit:form:JobFormEdit",
		"localCache:12:34:MTI=:NoteDraft",
	];
	const drafts = ["localCache:12:34:QuoteCreate", "localCache:12:345:QuoteCreate"];
	const personal = ["@session", "@user", "@account", "something new", "advancedLoggingEnabled"];

	test.each([
		{ leaving: { accountId: "12", userId: "34" }, expected: [...kept, drafts[1]] },
		// An automatic logout.
		{ leaving: undefined, expected: [...kept, ...drafts] },
	])(
		"keeps unsent work, what belongs to the phone and others' half-typed forms (leaving: $leaving)",
		({ leaving, expected }) => {
			for (const key of [...kept, ...drafts, ...personal]) storage.write(key, "x");
			storage.removeCache(leaving);
			expect(storage.getAllKeys().sort()).toEqual([...expected].sort());
			expect(storage.getGraphQLOperationKeys()).toEqual([unsent]);
		},
	);
});
