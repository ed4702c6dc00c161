import { device } from "@/platform/device";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import {
	GEOLOCATION_CACHE_KEY,
	readLocationTimerSettingsFromStorage,
	writeLocationTimerSettingsToStorage,
} from "./settings";

test("an update of the app keeps the timers' switch and mode, and resets the developers' settings", () => {
	storage.write(GEOLOCATION_CACHE_KEY, {
		timerEnabled: true,
		mode: "REMINDER",
		debug: true,
		version: "0.0.1",
	});
	const kept = { timerEnabled: true, mode: "REMINDER", debug: false, version: device.appVersion() };
	expect(readLocationTimerSettingsFromStorage()).toMatchObject(kept);
	writeLocationTimerSettingsToStorage("timerEnabled", false);
	expect(readLocationTimerSettingsFromStorage()).toMatchObject({ ...kept, timerEnabled: false });
});

test("after a logout the timers stay on for their owner, and off for every other user", () => {
	const signIn = (userId: string) => storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId });
	const isOn = () => readLocationTimerSettingsFromStorage().timerEnabled;
	signIn("7");
	writeLocationTimerSettingsToStorage("timerEnabled", true);
	storage.removeCache();
	signIn("8");
	writeLocationTimerSettingsToStorage("mode", "REMINDER");
	expect(isOn()).toBe(false);
	storage.removeCache();
	signIn("7");
	expect(isOn()).toBe(true);
});

test("each business keeps the user's switch as it was left there", () => {
	const signIn = (accountId: string) =>
		storage.write(SESSION_STORAGE_KEY, { accountId, userId: "7" });
	const isOn = () => readLocationTimerSettingsFromStorage().timerEnabled;
	signIn("3");
	writeLocationTimerSettingsToStorage("timerEnabled", true);
	signIn("4");
	expect(isOn()).toBe(true);
	writeLocationTimerSettingsToStorage("timerEnabled", false);
	signIn("3");
	writeLocationTimerSettingsToStorage("mode", "AUTOMATED");
	expect(isOn()).toBe(true);
	signIn("4");
	expect(isOn()).toBe(false);
});

test("after a change of business and a logout there, the timers are still on", () => {
	const signIn = (accountId: string) =>
		storage.write(SESSION_STORAGE_KEY, { accountId, userId: "7" });
	signIn("1");
	writeLocationTimerSettingsToStorage("timerEnabled", true);
	// The phone's settings stay at the change, apart from the mode.
	signIn("2");
	writeLocationTimerSettingsToStorage("mode", "REMINDER");
	storage.removeCache();
	signIn("2");
	expect(readLocationTimerSettingsFromStorage().timerEnabled).toBe(true);
});
