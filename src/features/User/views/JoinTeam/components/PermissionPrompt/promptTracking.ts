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

const trackView = (source: string, name: string): void =>
	recordEvent({ name: CTA_VIEWED, customAttributes: { source, name }, sendToAmplitude: true });

/** Also records what the user answers to the phone's question: analytics count that as a press. */
const trackPress = (source: string, name: string): void =>
	recordEvent({ name: CTA_CLICKED, customAttributes: { source, name }, sendToAmplitude: true });

interface PromptEventNames {
	viewedPage: string;
	clickedConfirm: string;
}

/** What every prompt records. */
const buildPromptTracking = (source: string, { viewedPage, clickedConfirm }: PromptEventNames) => ({
	trackViewedPage: () => trackView(source, viewedPage),
	trackClickedConfirm: () => trackPress(source, clickedConfirm),
	trackClickedSkip: () => trackPress(source, CLICKED_SKIP_BUTTON),
});

export const notificationPromptTracking = {
	...buildPromptTracking(NOTIFICATION_PROMPT_SOURCE, {
		viewedPage: VIEWED_NOTIFICATION_PROMPT_SCREEN,
		clickedConfirm: CLICKED_ENABLE_NOTIFICATIONS,
	}),
	trackAccess: (isGranted: boolean) =>
		trackPress(
			NOTIFICATION_PROMPT_SOURCE,
			isGranted ? SELECT_ACCESS_GRANTED : SELECT_ACCESS_DENIED,
		),
};

export const locationPromptTracking = {
	...buildPromptTracking(LOCATION_PROMPT_SOURCE, {
		viewedPage: VIEWED_LOCATION_PROMPT_SCREEN,
		clickedConfirm: CLICKED_ENABLE_LOCATIONS,
	}),
	trackAccess: (isGranted: boolean) =>
		trackPress(
			LOCATION_PROMPT_SOURCE,
			isGranted ? LOCATION_ACCESS_GRANTED : LOCATION_ACCESS_DENIED,
		),
};

export const cameraAndPhotosPromptTracking = {
	...buildPromptTracking(CAMERA_AND_PHOTOS_PROMPT_SOURCE, {
		viewedPage: VIEWED_CAMERA_AND_PHOTOS_PROMPT_SCREEN,
		clickedConfirm: CLICKED_ENABLE_CAMERA_AND_PHOTOS,
	}),
	trackCameraAccess: (isGranted: boolean) =>
		trackPress(
			CAMERA_AND_PHOTOS_PROMPT_SOURCE,
			isGranted ? ENABLED_CAMERA_PERMISSION : DISABLED_CAMERA_PERMISSION,
		),
	trackPhotosAccess: (isGranted: boolean) =>
		trackPress(
			CAMERA_AND_PHOTOS_PROMPT_SOURCE,
			isGranted ? ENABLED_PHOTOS_PERMISSION : DISABLED_PHOTOS_PERMISSION,
		),
};
