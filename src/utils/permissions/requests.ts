import { notices } from "@/platform/notices";
import { type PermissionName, permissions } from "@/platform/permissions";
import { recordError } from "@/utils/logging";
import { remember, storage } from "@/utils/storage";

const isOpen = (status: string) => status === "granted" || status === "limited";

async function checkAndRequest(name: PermissionName): Promise<boolean> {
	return isOpen(await permissions.check(name)) || isOpen(await permissions.request(name));
}

export const checkAndRequestCameraPermissions = async () => ({
	camera: await checkAndRequest("camera"),
});

export const checkAndRequestGalleryPermissions = async () => ({
	photoLibrary: await checkAndRequest("photoLibrary"),
});

/** One question after the other: phones show only one at a time. */
export const checkAndRequestCameraAndGalleryPermissions = async () => ({
	...(await checkAndRequestCameraPermissions()),
	...(await checkAndRequestGalleryPermissions()),
});

/** "granted", "denied", or another text that counts as not granted. */
export const requestNotificationPermission = async (): Promise<string> =>
	(await notices.requestPermission()).status;

const ASKED_KEY = "@askedForNotices";

/** For screens that ask by themselves: once after each sign-in, and not at every start. */
export async function askForNoticesOnce(): Promise<void> {
	if (storage.readBoolean(ASKED_KEY)) return;
	remember(ASKED_KEY, true);
	await requestNotificationPermission().catch((error) =>
		recordError("Allow push notifications error", { componentStack: error?.stack }),
	);
}

/** "denied" when the person refuses to tell the app how he moves. */
export const requestPhysicalActivity = (): Promise<string> =>
	permissions.request("physicalActivity");

/**
 * "granted" when the phone may always and exactly say where it is; "blocked" when it no longer asks the
 * person, who can still change it in the phone's settings. `explain` comes before an Android's second question.
 */
export const requestTimerLocation = (explain: () => Promise<boolean>): Promise<string> =>
	permissions.request("location", explain);

/** The app's own page, where everything that was refused can still be allowed. */
export const openPermissionSettings = (): void => permissions.openSettings();

/** What timers that follow the phone's place need: all three on Android, the place alone on iOS. */
export async function checkLocationTimerPermissions() {
	const [location, physicalActivity, ignoringBatteryOptimization] = await Promise.all([
		permissions.check("location"),
		permissions.check("physicalActivity"),
		permissions.isIgnoringBatteryOptimization(),
	]);
	return {
		location: location === "granted",
		// Some phones have no such permission.
		physicalActivity: physicalActivity === "granted" || physicalActivity === "unavailable",
		ignoringBatteryOptimization,
	};
}
