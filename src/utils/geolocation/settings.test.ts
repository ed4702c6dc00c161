import { device } from "@/platform/device";
import { storage } from "@/utils/storage";
import {
	GEOLOCATION_CACHE_KEY,
	readLocationTimerSettingsFromStorage,
	writeLocationTimerSettingsToStorage,
} from "./settings";

test("an update of the app keeps the timers on and their mode, and forgets what was tried", () => {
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
