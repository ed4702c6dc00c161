import {
	checkEnglishFormats,
	checkQueueInBackground,
	pushDataMessage,
	queuedClockIn,
	switchLocationOffAndOn,
	watchedVisits,
} from "./interactions.mjs";
import { reportingStarts } from "./reportingStarts.mjs";

const tokenClaims = Buffer.from('{"account_id":1,"user_id":1,"exp":4000000000}').toString(
	"base64url",
);
// Without a network the app shows the user's stored data, and doesn't guess any rights.
const signedIn = {
	storedValues: {
		"@session": '{"accountId":"1","userId":"1"}',
		"@user": '{"copyVersion":1,"name":"Maya"}',
		"@account": '{"copyVersion":1,"createdAt":"2020-01-01"}',
	},
	secrets: { "@accessToken": `.${tokenClaims}.`, "@refreshToken": "refresh" },
};
const signedInAndOpen = {
	...signedIn,
	isReady: (texts) => texts.includes("Home") && texts.includes("More"),
};

const reminderFields = { type: "Visit Reminder", resource: "visits", encodedId: "MQ==" };
const reminderRequests = {
	android: {
		trigger: { type: "push", channelId: null },
		content: { title: null, data: { "google.message_id": "1", ...reminderFields } },
	},
	ios: {
		trigger: { type: "push", payload: { aps: { alert: { title: "Soon" } }, ...reminderFields } },
		content: { title: "Soon", body: null, data: null },
	},
};
/**
 * A press on a push notification, as Expo's `toResponseBundleFromExtras` (Android) and
 * `NotificationResponseRecord` (iPhones) report it.
 */
const reminderPressOn = (platform) => ({
	actionIdentifier: "expo.modules.notifications.actions.DEFAULT",
	notification: { date: 1, request: { identifier: "1", ...reminderRequests[platform] } },
});
/** The reminder opens a page that can't be shown: without a connection the app can't check the user's rights. */
const hasOpenedReminder = (texts) => texts.includes("Couldn't connect to open this page");

/**
 * How the app is started on a simulated phone, by names that complete "The app doesn't start …". The options are those of
 * `startOnPhone`, and `isWrong` rejects texts that mustn't be on the screen.
 */
export const startsOn = (platform) => ({
	"signed out": { isReady: (texts) => texts.includes("Log In") },
	"signed in": signedInAndOpen,
	"signed in, in Spanish": {
		...signedIn,
		language: "es",
		isReady: (texts) => texts.includes("Inicio") && texts.includes("Más"),
		interact: checkEnglishFormats,
	},
	"by a press on a notification": {
		...signedIn,
		notificationPress: reminderPressOn(platform),
		isReady: hasOpenedReminder,
	},
	// After a reload, phones report the press to the new script as well.
	"again after a press on a notification": {
		...signedInAndOpen,
		notificationPress: reminderPressOn(platform),
		storedValues: { ...signedIn.storedValues, "@restarted": "true" },
		isWrong: hasOpenedReminder,
	},
	"signed in, with a push message that only has data": {
		...signedInAndOpen,
		// Otherwise the offline banner would come before the message.
		isOnline: true,
		interact: (phone) => pushDataMessage(phone, platform),
	},
	"in the background, with a queued entry": {
		...signedIn,
		storedValues: { ...signedIn.storedValues, ...queuedClockIn },
		isOnline: true,
		interact: (phone) => checkQueueInBackground(phone, platform),
	},
	// An iPhone keeps its geofences when the location is switched off.
	...(platform === "android" && {
		"in the background, with its location switched off and on": {
			...signedIn,
			storedValues: { ...signedIn.storedValues, ...watchedVisits },
			interact: switchLocationOffAndOn,
		},
	}),
	...reportingStarts,
});
