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
import { forgetWatch, readWatch, refreshFences, writeWatch } from "./watch";

/** Metres between two looks of a phone that looks closely. */
const DISTANCE_FILTER = 10;

interface Start {
	/** Encoded. */
	userId: string;
	canViewVisits: boolean;
	/** What Android shows meanwhile. */
	title: string;
	text: string;
	channelName: string;
}

/** Goes on with what is watched for the same person, and forgets what was for another. */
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
		// The places are watched without it.
		logGeolocationError(`Initialize failed with: ${error}`);
	}
	await refreshFences();
}

/** Nothing is watched any more, for nobody. */
export async function stopTracking(): Promise<void> {
	forgetWatch();
	try {
		await geofences.stop();
		logGeolocationInfo("Geolocation tracking stopped");
	} catch (error) {
		logGeolocationError(`Stopping the geolocation failed with: ${error}`);
	}
	enableGeolocationLogging(false);
}
