export { useScheduledItemsSubscription } from "./useScheduledItemsSubscription";
