import {
	CAMERA_AND_PHOTOS_PROMPT_SOURCE,
	CLICKED_ENABLE_CAMERA_AND_PHOTOS,
	CLICKED_ENABLE_LOCATIONS,
	CLICKED_ENABLE_NOTIFICATIONS,
	CLICKED_SKIP_BUTTON,
	CTA_CLICKED,
	CTA_VIEWED,
	DISABLED_CAMERA_PERMISSION,
	DISABLED_PHOTOS_PERMISSION,
	ENABLED_CAMERA_PERMISSION,
	ENABLED_PHOTOS_PERMISSION,
	LOCATION_ACCESS_DENIED,
	LOCATION_ACCESS_GRANTED,
	LOCATION_PROMPT_SOURCE,
	NOTIFICATION_PROMPT_SOURCE,
	recordEvent,
	SELECT_ACCESS_DENIED,
	SELECT_ACCESS_GRANTED,
	VIEWED_CAMERA_AND_PHOTOS_PROMPT_SCREEN,
	VIEWED_LOCATION_PROMPT_SCREEN,
	VIEWED_NOTIFICATION_PROMPT_SCREEN,
} from "@/utils/analytics";

/** Analytics of one slide: that it was seen, what was pressed, and the answer to the phone's question. */
function promptTracking(source: string, viewed: string, confirmed: string) {
	const track = (event: string, name: string) => () =>
		recordEvent({ name: event, customAttributes: { source, name }, sendToAmplitude: true });
	return {
		trackViewedPage: track(CTA_VIEWED, viewed),
		trackClickedConfirm: track(CTA_CLICKED, confirmed),
		trackClickedSkip: track(CTA_CLICKED, CLICKED_SKIP_BUTTON),
		/** The user's answer to the phone's question. */
		outcome: (granted: string, denied: string) => (isGranted: boolean) =>
			track(CTA_CLICKED, isGranted ? granted : denied)(),
	};
}

const notification = promptTracking(
	NOTIFICATION_PROMPT_SOURCE,
	VIEWED_NOTIFICATION_PROMPT_SCREEN,
	CLICKED_ENABLE_NOTIFICATIONS,
);
export const notificationPromptTracking = {
	...notification,
	trackAccess: notification.outcome(SELECT_ACCESS_GRANTED, SELECT_ACCESS_DENIED),
};

const location = promptTracking(
	LOCATION_PROMPT_SOURCE,
	VIEWED_LOCATION_PROMPT_SCREEN,
	CLICKED_ENABLE_LOCATIONS,
);
export const locationPromptTracking = {
	...location,
	trackAccess: location.outcome(LOCATION_ACCESS_GRANTED, LOCATION_ACCESS_DENIED),
};

const cameraAndPhotos = promptTracking(
	CAMERA_AND_PHOTOS_PROMPT_SOURCE,
	VIEWED_CAMERA_AND_PHOTOS_PROMPT_SCREEN,
	CLICKED_ENABLE_CAMERA_AND_PHOTOS,
);
export const cameraAndPhotosPromptTracking = {
	...cameraAndPhotos,
	trackCameraAccess: cameraAndPhotos.outcome(ENABLED_CAMERA_PERMISSION, DISABLED_CAMERA_PERMISSION),
	trackPhotosAccess: cameraAndPhotos.outcome(ENABLED_PHOTOS_PERMISSION, DISABLED_PHOTOS_PERMISSION),
};
