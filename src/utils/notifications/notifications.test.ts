import { pendingLink } from "@/navigation/routes";
import { outside } from "@/platform/outside";
import { storage } from "@/utils/storage";
import {
	buildAndroidNotificationActions,
	buildIosNotificationActions,
	buildNavigationContext,
	buildTrackingContext,
	deliverQuietly,
	initializeNotifications,
	LocalNotification,
	PENDING_PRESS_KEY,
	PushNotification,
	pushTarget,
	visibleConversationIds,
} from "./index";

/** The app's navigation; null while the app is still starting. */
const mockScreens: { current: object | null } = { current: null };
jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	navigationRef: {
		get current() {
			return mockScreens.current;
		},
	},
	isSignedInRootReady: () => true,
}));

const onAction = jest.fn(async () => undefined);
beforeAll(() => initializeNotifications(onAction));
beforeEach(async () => {
	jest.clearAllMocks();
	pendingLink.next(undefined);
	mockScreens.current = { getRootState: () => ({}) };
	await LocalNotification.removeNotification("one");
	outside.reset();
});
const displayed = () => outside.reported("notices on display").at(-1) ?? [];
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

test("a notification's button passes all the notification's data to its handler, and opens nothing", async () => {
	const context = {
		...buildNavigationContext("VisitView", "MTI=", "visitId"),
		...buildTrackingContext("Geofence notification", "timer_event"),
		position: { latitude: 51.5 },
	};
	await LocalNotification.displayNotification({
		identifier: "one",
		title: "Start the timer?",
		context,
		androidSettings: buildAndroidNotificationActions("startTimer"),
		iosSettings: buildIosNotificationActions("startTimer"),
	});
	expect(displayed()[0]?.buttons).toEqual([{ id: "startTimer", title: "Start timer" }]);
	await outside.send("notice pressed", { id: "one", button: "startTimer" });
	expect(onAction).toHaveBeenCalledWith({
		notification: expect.objectContaining({ id: "one", data: context }),
		pressAction: { id: "startTimer" },
	});
	expect(pendingLink.value).toBeUndefined();
});

test("a press opens the notification's screen, or waits for it while the app is still starting", async () => {
	const show = () =>
		LocalNotification.displayNotification({
			identifier: "one",
			context: {
				...buildNavigationContext("VisitView", "MTI=", "visitId"),
				...buildTrackingContext("Geofence notification", "timer_event"),
			},
		});
	await show();
	await outside.send("notice pressed", { id: "one" });
	const visit = { name: "VisitView", params: { visitId: "MTI=" } };
	expect(pendingLink.value).toEqual(visit);
	expect(outside.reported("event")).toContainEqual(
		expect.objectContaining({ name: "timer_event", details: { source: "Geofence notification" } }),
	);

	mockScreens.current = null;
	pendingLink.next(undefined);
	await show();
	await outside.send("notice pressed", { id: "one" });
	expect(pendingLink.value).toBeUndefined();
	LocalNotification.executeNotification(storage.readObject(PENDING_PRESS_KEY) as never);
	expect(pendingLink.value).toEqual(visit);
});

test("a message that was delivered quietly opens its screen later; one without a text isn't delivered", async () => {
	const data = { type: "Client Approved Quote", resource: "quotes", encodedId: "MTA=" };
	deliverQuietly({ notification: { title: "Approved", body: "Quote #10" }, data });
	deliverQuietly({ notification: { title: "Approved" }, data });
	await settled();
	expect(displayed()).toMatchObject([{ title: "Approved", isQuiet: true }]);
	await outside.send("notice pressed", { id: displayed()[0]?.id as string });
	expect(pendingLink.value).toEqual({
		name: "QuoteView",
		params: { quoteId: "MTA=", pushNotificationType: "Client Approved Quote" },
	});
});

test.each([
	["today", "", { name: "SCHEDULETab" }],
	[
		"visits",
		"MTI=",
		{ name: "VisitView", params: { visitId: "MTI=", _refresh: expect.any(Number) } },
	],
	["visits", "", undefined],
	["SmsConversationList", "", { name: "HomeTab", params: { screen: "SmsConversationList" } }],
	["constructor", "MTI=", undefined],
	[undefined, "", undefined],
])("a message for %s %s leads to %j", (resource, id, target) => {
	expect(pushTarget(resource, id)).toEqual(target);
});

test.each([
	["SmsConversationList", "SmsConversationList", undefined, true],
	["SmsConversationList", "SmsComposePage", undefined, true],
	["SmsConversationList", "SmsConversation", ["MTA="], true],
	["SmsConversationList", "SmsModalConversation", ["MTA="], true],
	["SmsConversationList", "SmsConversation", ["MTE="], false],
	["SmsConversationList", "Home", undefined, false],
	["quotes", "SmsConversationList", undefined, false],
])(
	"a message for %s above the screen %s %j is silent: %p",
	(resource, name, seen = [], isSilent) => {
		mockScreens.current = { getCurrentRoute: () => ({ name }) };
		visibleConversationIds.splice(0, visibleConversationIds.length, ...seen);
		const message = { data: { resource, encodedId: "MTA=" } };
		expect(PushNotification.shouldSilenceInAppNotification(message)).toBe(isSilent);
	},
);

test("after a logout offline nothing more arrives, and the next user's topic waits until the old one is left", async () => {
	const changes = () => [
		...outside.reported("topic unsubscribed").map((topic) => `-${topic}`),
		...outside.reported("topic subscribed").map((topic) => `+${topic}`),
	];
	await PushNotification.subscribeSessionUserForNotifications({ userUUID: "maya" });
	await LocalNotification.displayNotification({ identifier: "one", context: {} });
	storage.write(PENDING_PRESS_KEY, { notification: {} });
	outside.reset();

	await outside.send("network", { isConnected: false });
	await PushNotification.unsubscribeSessionUserFromNotifications();
	expect(displayed()).toEqual([]);
	expect(storage.readString(PENDING_PRESS_KEY)).toBeUndefined();
	storage.removeCache();
	await PushNotification.subscribeSessionUserForNotifications({ userUUID: "ben" });
	expect(changes()).toEqual([]);

	await outside.send("network", { isConnected: true });
	await settled();
	expect(changes()).toEqual(["-user-maya", "+user-ben"]);
});
