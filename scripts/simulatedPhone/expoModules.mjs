import { createKeyValueStore } from "./keyValueStore.mjs";
import { SharedObject } from "./nativeObject.mjs";

/** Simulates Expo's `fetch`: every request fails, and its body is added to `sentBodies`. */
const failingFetch = (sentBodies) => ({
	NativeResponse: SharedObject,
	NativeRequest: class extends SharedObject {
		async start(_address, _options, body) {
			if (body) sentBodies.push(new TextDecoder().decode(body));
			throw new Error("The connection broke");
		}
		cancel() {}
	},
});

/** The native modules of Expo whose results the app needs. */
export const createExpoModules = ({
	storedValues,
	notificationPress = null,
	location,
	sentBodies,
	language = "en",
}) => ({
	ExpoApplication: { nativeApplicationVersion: "1.0.0", nativeBuildVersion: "1" },
	ExpoFetchModule: failingFetch(sentBodies),
	ExpoTaskManager: { EVENT_NAME: "TaskManager.executeTask" },
	ExpoLocation: {
		getProviderStatusAsync: async () => ({
			locationServicesEnabled: location.isOn,
			backgroundModeEnabled: location.isOn,
			gpsAvailable: location.isOn,
			networkAvailable: location.isOn,
			passiveAvailable: location.isOn,
		}),
	},
	ExpoNotificationsEmitter: { getLastNotificationResponse: () => notificationPress },
	ExponentConstants: {
		manifest: '{"name":"Brisko","slug":"brisko"}',
		executionEnvironment: "bare",
	},
	ExpoSQLite: createKeyValueStore(storedValues),
	ExpoCrypto: { randomUUID: () => crypto.randomUUID() },
	ExpoLocalization: {
		getLocales: () => [{ languageTag: `${language}-US`, languageCode: language, regionCode: "US" }],
		getCalendars: () => [{ calendar: "gregory", timeZone: "America/New_York" }],
	},
});
