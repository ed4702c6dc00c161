const id = "utils.geolocation";
const arrived = "You've arrived ⏱️✅";
const left = "You've left 🛻💨";

export const messages = {
	multiFenceEnteringNotificationTitle: {
		id: `${id}.multiFenceEnteringNotificationTitle`,
		defaultMessage: "Multiple visits at this location",
	},
	multiFenceEnteringNotificationBody: {
		id: `${id}.multiFenceEnteringNotificationBody`,
		defaultMessage: "Start a timer from your schedule",
	},
	multiFenceExitingNotificationTitle: {
		id: `${id}.multiFenceExitingNotificationTitle`,
		defaultMessage: "Stop timer",
	},
	multiFenceExitingNotificationBody: {
		id: `${id}.multiFenceExitingNotificationBody`,
		defaultMessage: "Timer for {address} is running",
	},
	multiFenceEnteringToastMessage: {
		id: `${id}.multiFenceEnteringToastMessage`,
		defaultMessage: "Start a timer for an upcoming visit",
	},
	multiFenceExitingToastMessage: {
		id: `${id}.multiFenceExitingToastMessage`,
		defaultMessage: "Stop a timer for your last visit",
	},
	timerWaitsTitle: {
		id: `${id}.timerWaitsTitle`,
		defaultMessage: "Open Brisko to update your timer",
	},
	timerWaitsBody: {
		id: `${id}.timerWaitsBody`,
		defaultMessage: "It will count from when you pressed.",
	},
	locationForbiddenTitle: {
		id: `${id}.locationForbiddenTitle`,
		defaultMessage: "Location timers have stopped",
	},
	locationForbiddenBody: {
		id: `${id}.locationForbiddenBody`,
		defaultMessage: "Brisko may no longer see where you are. Press to change that.",
	},
	backgroundPermissionRationaleTitle: {
		id: `${id}.backgroundPermissionRationaleTitle`,
		defaultMessage: "Allow Brisko to access this device's location even when closed or not in use?",
	},
	backgroundPermissionRationaleMessage: {
		id: `${id}.backgroundPermissionRationaleMessage`,
		defaultMessage:
			"Brisko uses your location to automatically track time when the app is in the background",
	},
	positiveAction: {
		id: `${id}.positiveAction`,
		defaultMessage: 'Change to "Allow all the time"',
	},
	negativeAction: { id: `${id}.negativeAction`, defaultMessage: "Skip" },
	notificationChannelName: {
		id: `${id}.notificationChannelName`,
		defaultMessage: "Location timers",
	},
	singleFenceTimerStartedToastMessage: {
		id: `${id}.singleFenceTimerStartedToastMessage`,
		defaultMessage: "A timer started for you at {address}",
	},
	singleFenceTimerStoppedToastMessage: {
		id: `${id}.singleFenceTimerStoppedToastMessage`,
		defaultMessage: "Timer stopped for {address}",
	},
	singleFenceTimerManualStartToastMessage: {
		id: `${id}.singleFenceTimerManualStartToastMessage`,
		defaultMessage: "Start timer for {address}?",
	},
	singleFenceTimerManualStopToastMessage: {
		id: `${id}.singleFenceTimerManualStopToastMessage`,
		defaultMessage: "Stop timer for {address}?",
	},
	singleFenceTimerStartedNotificationTitle: {
		id: `${id}.singleFenceTimerStartedNotificationTitle`,
		defaultMessage: arrived,
	},
	singleFenceTimerStartedNotificationBody: {
		id: `${id}.singleFenceTimerStartedNotificationBody`,
		defaultMessage: "A timer started for you at {address}",
	},
	singleFenceTimerStoppedNotificationTitle: {
		id: `${id}.singleFenceTimerStoppedNotificationTitle`,
		defaultMessage: left,
	},
	singleFenceTimerStoppedNotificationBody: {
		id: `${id}.singleFenceTimerStoppedNotificationBody`,
		defaultMessage: "Timer stopped for {address}",
	},
	singleFenceManualStartNotificationTitle: {
		id: `${id}.singleFenceManualStartNotificationTitle`,
		defaultMessage: arrived,
	},
	singleFenceManualStartNotificationBody: {
		id: `${id}.singleFenceManualStartNotificationBody`,
		defaultMessage: "Start timer for {address}?",
	},
	singleFenceManualStopNotificationTitle: {
		id: `${id}.singleFenceManualStopNotificationTitle`,
		defaultMessage: left,
	},
	singleFenceManualStopNotificationBody: {
		id: `${id}.singleFenceManualStopNotificationBody`,
		defaultMessage: "Stop timer for {address}?",
	},
};
