import { renderHook } from "@testing-library/react-native";
import { subDays, subMinutes } from "date-fns";
import type { PropsWithChildren } from "react";
import { device } from "@/platform/device";
import { type Session, SessionContext } from "@/providers/Session";
import {
	readLocationTimerSettingsFromStorage,
	writeLocationTimerSettingsToStorage,
} from "@/utils/geolocation";
import { KEY_PREFIX, SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { LocalCacheKeys, useLocalCache } from ".";

const session = { accountId: "12", userId: "34" } as Session;
const SignedIn = ({ children }: PropsWithChildren) => (
	<SessionContext value={{ session, writeSession: jest.fn(), clearSession: jest.fn() }}>
		{children}
	</SessionContext>
);
const open = (key: LocalCacheKeys, id?: string | string[]) =>
	renderHook(() => useLocalCache(key, { id }), { wrapper: SignedIn }).result.current;

const QUOTE = `${KEY_PREFIX}:12:34:QuoteCreate`;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
	jest.useRealTimers();
	storage.multiRemove(storage.getAllKeys());
});

test("the latest input is restored, and nothing once the form is saved", () => {
	const form = open(LocalCacheKeys.JOB_FORM_EDIT, ["501", "77"]);
	const visits = [{ startAt: new Date("2026-05-04T13:00:00Z"), note: "2026-05-04T13:00:00.000Z" }];
	for (const answer of ["", "Y", "Yes", ""]) form.setLocalCache({ answer, visits });
	jest.advanceTimersByTime(300);
	expect(storage.getAllKeys()).toEqual([`${KEY_PREFIX}:12:34:501:77:JobFormEdit`]);
	const restore = () => open(LocalCacheKeys.JOB_FORM_EDIT, ["501", "77"]).applyFromLocalCache();
	expect(restore()).toEqual({ answer: "", visits });
	expect(open(LocalCacheKeys.JOB_FORM_EDIT, ["501", "78"]).applyFromLocalCache()).toBeUndefined();

	form.removeLocalCache();
	expect(storage.getAllKeys()).toEqual([]);
	form.setLocalCache({ answer: "handed over once more" });
	jest.advanceTimersByTime(300);
	expect(restore()).toBeUndefined();
});

test("a form that hands its result to the form below removes only its own draft", () => {
	const quote = open(LocalCacheKeys.QUOTE_CREATE);
	const options = open(LocalCacheKeys.QUOTE_CREATE, "options");
	options.setLocalCache({ name: "Fence" });
	quote.setLocalCache({ choiceSets: ["Fence"] });
	options.removeLocalCache();
	jest.advanceTimersByTime(300);
	expect(open(LocalCacheKeys.QUOTE_CREATE).applyFromLocalCache()).toEqual({
		choiceSets: ["Fence"],
	});
	expect(storage.getAllKeys()).toEqual([QUOTE]);
});

test("a form below that changes, e.g. during an upload, doesn't replace the draft of the one above", () => {
	open(LocalCacheKeys.QUOTE_CREATE).setLocalCache({ title: "Fence" });
	open(LocalCacheKeys.NOTE_DRAFT, "7").setLocalCache({ progress: 0.5 });
	jest.advanceTimersByTime(300);
	expect(open(LocalCacheKeys.QUOTE_CREATE).applyFromLocalCache()).toEqual({ title: "Fence" });
	expect(open(LocalCacheKeys.NOTE_DRAFT, "7").applyFromLocalCache()).toEqual({ progress: 0.5 });
});

test("opening a form leaves its user's location timers on, and so does a logout", () => {
	storage.write(SESSION_STORAGE_KEY, session);
	writeLocationTimerSettingsToStorage("timerEnabled", true);
	open(LocalCacheKeys.QUOTE_CREATE).applyFromLocalCache();
	storage.removeCache();
	storage.write(SESSION_STORAGE_KEY, session);
	expect(readLocationTimerSettingsFromStorage().timerEnabled).toBe(true);
});

test("a form that changes all the time is kept too", () => {
	const form = open(LocalCacheKeys.NOTE_DRAFT, "7");
	for (let progress = 0; progress < 25; progress++) {
		form.setLocalCache({ message: "Water by the shed", progress });
		jest.advanceTimersByTime(100);
	}
	expect(open(LocalCacheKeys.NOTE_DRAFT, "7").applyFromLocalCache()).toMatchObject({
		message: "Water by the shed",
	});
});

test.each([
	["13 days old", subDays(new Date(), 13), device.appVersion(), true],
	[
		"two weeks and a minute old",
		subMinutes(subDays(new Date(), 14), 1),
		device.appVersion(),
		false,
	],
	["of another version of the app", new Date(), "1.2.3", false],
])("a draft %s", (_age, time, version, isKept) => {
	storage.write(QUOTE, { data: { title: "Fence" }, version, timestamp: time.toISOString() });
	const settings = `${KEY_PREFIX}:MzQ=:schedule`;
	storage.write(settings, { selectedView: "Day" });
	storage.write(`${KEY_PREFIX}:12:34:FormOfThePast`, { data: {} });
	const restored = open(LocalCacheKeys.QUOTE_CREATE).applyFromLocalCache();
	expect(restored).toEqual(isKept ? { title: "Fence" } : undefined);
	expect(storage.getAllKeys().sort()).toEqual([...(isKept ? [QUOTE] : []), settings].sort());
});

test.each([LocalCacheKeys.JOB_FORM_EDIT, LocalCacheKeys.NOTE_DRAFT, LocalCacheKeys.NOTE_EDIT])(
	"what was written on site (%s) outlasts an update of the app and a long absence",
	(name) => {
		const draft = { data: { message: "Wet" }, version: "1.2.3", customId: "501:77" };
		const key = `${KEY_PREFIX}:12:34:501:77:${name}`;
		storage.write(key, { ...draft, timestamp: subDays(new Date(), 30).toISOString() });
		expect(open(name, ["501", "77"]).applyFromLocalCache()).toEqual(draft.data);
	},
);
