export { LimitedItemsList, type LimitedItemsListProps } from "./LimitedItemsList";
