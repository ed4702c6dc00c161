import { geofences } from "@/platform/geofences";
import {
	enableGeolocationLogging,
	logGeolocationError,
	logGeolocationInfo,
	readLocationTimerSettingsFromStorage,
} from "@/utils/geolocation";
import {
	ANDROID_NOTIFICATION_CHANNEL,
	createFormatMessage,
	LocalNotification,
} from "@/utils/notifications";
import { messages } from "./messages";
import { readWatch, refreshFences, writeWatch } from "./watch";

/** The minimum distance between two position updates, in metres. */
const DISTANCE_FILTER = 10;

interface Start {
	/** The encoded id. */
	userId: string;
	canViewVisits: boolean;
	/** The notification that Android shows while tracking. */
	title: string;
	text: string;
	channelName: string;
}

/** Starts tracking. The same user's watched places are kept, and another user's are removed. */
export async function startTracking({ userId, canViewVisits, ...shown }: Start): Promise<void> {
	writeWatch({ fences: [], ...readWatch(), userId, canViewVisits });
	const { desiredAccuracy, mode } = readLocationTimerSettingsFromStorage();
	void LocalNotification.setNotificationChannel({
		name: createFormatMessage()(messages.notificationChannelName),
		channelId: ANDROID_NOTIFICATION_CHANNEL,
	}).catch((error) => logGeolocationError(`No channel for location timers: ${error}`));
	try {
		await geofences.track({ accuracy: desiredAccuracy, distance: DISTANCE_FILTER, ...shown });
		logGeolocationInfo(
			`Geolocation tracking started with: desiredAccuracy:${desiredAccuracy}, distanceFilter:${DISTANCE_FILTER}m, mode:${mode}`,
		);
	} catch (error) {
		// The places are watched even if this fails.
		logGeolocationError(`Initialize failed with: ${error}`);
	}
	await refreshFences();
}

/** Stops tracking. */
export async function stopTracking(): Promise<void> {
	try {
		await geofences.stop();
		logGeolocationInfo("Geolocation tracking stopped");
	} catch (error) {
		logGeolocationError(`Stopping the geolocation failed with: ${error}`);
	}
	enableGeolocationLogging(false);
}
