// What happens to the app on the simulated phone after its start, with the stored values that it needs.
import { setTimeout as sleep } from "node:timers/promises";

/** Waits for at most five seconds. */
async function waitUntil(condition, errorMessage) {
	for (let attempt = 0; attempt < 50; attempt++) {
		if (condition()) return;
		await sleep(100);
	}
	throw new Error(errorMessage);
}

const hasCalled = (phone, name) => phone.calls.some((call) => call.name === name);

/** Makes the phone run one of the script's background tasks. */
const runTask = (phone, taskName, { data = {}, error = null } = {}) =>
	phone.emit("ExpoTaskManager", "TaskManager.executeTask", {
		executionInfo: { eventId: "1", taskName },
		data,
		error,
	});

const ANNOUNCEMENT = "We call you back today";
const announcementData = {
	type: "out-of-band-mobile-messaging",
	json: JSON.stringify({ data: { id: "1", message: ANNOUNCEMENT, startAt: "2020-01-01" } }),
};
/**
 * Sends a message of data only to the open app, as Android's `FirebaseMessagingDelegate` and the iPhones'
 * `BackgroundEventTransformer` do. On iPhones only the background task gets it.
 */
export async function pushDataMessage(phone, platform) {
	const message = { data: announcementData, notification: null };
	if (platform === "android") {
		const trigger = { type: "push", channelId: null, remoteMessage: message };
		const content = { title: null, body: null, data: announcementData };
		const request = { identifier: "2", content, trigger };
		phone.emit("ExpoNotificationsEmitter", "onDidReceiveNotification", { date: 1, request });
		runTask(phone, "brisko-notices", { data: message });
	} else {
		const data = { ...message, aps: { "content-available": 1 } };
		runTask(phone, "brisko-notices", { data });
	}
	await waitUntil(
		() => phone.visibleTexts.includes(ANNOUNCEMENT),
		"The open app ignored a push message that only has data",
	);
}

/** The visits whose addresses the phone watches, as the app has stored them today. */
export const watchedVisits = {
	"localCache:1:1:watchedVisits": JSON.stringify({
		userId: "MQ==",
		canViewVisits: true,
		day: new Date().toDateString(),
		fences: [
			{
				identifier: "1",
				visitId: "1",
				latitude: 43,
				longitude: -116,
				radius: 100,
				extras: { multipleVisits: [], overlappingFences: [] },
			},
		],
	}),
};
/**
 * Switches the location off and on. Android then forgets all geofences and reports that once, as
 * `GeofencingTaskConsumer` does.
 */
export async function switchLocationOffAndOn(phone) {
	const hasSetGeofences = () => hasCalled(phone, "ExpoLocation.startGeofencingAsync");
	phone.location.isOn = false;
	runTask(phone, "brisko-geofences", { error: { message: "Geofencing not available." } });
	runTask(phone, "brisko-geofence-checks");
	await sleep(1000);
	if (hasSetGeofences()) throw new Error("The app sets geofences while the location is off");
	phone.location.isOn = true;
	runTask(phone, "brisko-geofence-checks");
	await waitUntil(hasSetGeofences, "The app sets no geofences after the location was off");
}

/** A queued "Clock In" that has not been sent yet. */
export const queuedClockIn = {
	"graphql-operation-1": JSON.stringify({
		accountId: "1",
		userId: "1",
		version: "1",
		headers: {},
		operation: { query: "mutation ClockIn { clockIn { id } }", variables: {} },
		context: { objectType: "ClockIn", tempObjectCreatedAt: new Date().toISOString() },
	}),
};
export async function checkQueueInBackground(phone, platform) {
	runTask(phone, "brisko-geofence-checks");
	// Before the app sends a queued entry, it asks whether the service already has it.
	const hasRequestedEntries = () =>
		phone.sentBodies.some((body) => body.includes("timeSheetEntries"));
	await waitUntil(hasRequestedEntries, "The queued entry waits until somebody opens the app");
	if (platform === "ios") return;
	// React Native starts the task like this if it has the native module that reports a task's end.
	phone.getScriptModule("AppRegistry").startHeadlessTask(1, "expo-task-manager", {});
	await sleep(100);
	if (hasCalled(phone, "HeadlessJsTaskSupport.notifyTaskFinished"))
		throw new Error(
			"The task ends at once, and Android stops the script's timers while it still works",
		);
}

/** The app recognises countries by their English names, and formats stored amounts as in English. */
export function checkEnglishFormats(phone) {
	const formatted = phone.runCode(`[
		new Intl.DisplayNames(["en"], { type: "region" }).of("US"),
		new Intl.NumberFormat("en").format(7.25),
	].join()`);
	if (formatted !== "United States,7.25")
		throw new Error(`English names and numbers are: ${formatted}`);
}
