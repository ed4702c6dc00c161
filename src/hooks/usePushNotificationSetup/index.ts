export { usePushNotificationSetup } from "./usePushNotificationSetup";
