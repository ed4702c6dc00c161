export { NotificationsLoader as Notifications } from "./NotificationsLoader";
