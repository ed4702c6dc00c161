export { NotificationCard } from "./NotificationCard";
