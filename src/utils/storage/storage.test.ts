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

test("a logout keeps unsent work, drafts and what belongs to the phone", () => {
	const unsent = `${PERSISTED_OPERATION_PREFIX}-1b2c`;
	const kept = [
		unsent,
		"localCache:MzQ=:schedule",
		"localCache:12:34:QuoteCreate",
		"app locale language key",
		"remoteConfig:lastAppVersionSeen",
		"posSignupDeadline",
		"defaultOnMyWayMinutes",
		"mapAppLaunchBehaviour",
		"cardReader",
		"BriskoAI.modality",
		"out-of-band-mobile-messaging",
		"12:34:@hasSeenNotificationPrompt",
		"paymentUnderWay:12:34:MTIz",
	];
	const personal = ["@session", "@user", "@account", "something new", "advancedLoggingEnabled"];
	for (const key of [...kept, ...personal]) storage.write(key, "x");
	storage.removeCache();
	expect(storage.getAllKeys().sort()).toEqual(kept.sort());
	expect(storage.getGraphQLOperationKeys()).toEqual([unsent]);
});
