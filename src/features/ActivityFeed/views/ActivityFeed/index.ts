export { ActivityFeedLoader } from "./ActivityFeedLoader";
