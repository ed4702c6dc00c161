export { ActivityFeedCard } from "./ActivityFeedCard";
