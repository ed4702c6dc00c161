export { LimitedItemsList } from "./LimitedItemsList";
