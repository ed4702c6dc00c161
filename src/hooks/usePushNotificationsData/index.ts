export {
	type PushNotificationSettings,
	usePushNotificationsData,
} from "./usePushNotificationsData";
