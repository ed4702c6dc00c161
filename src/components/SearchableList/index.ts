export { SearchableList } from "./SearchableList";
export { useEmptyContent } from "./useEmptyContent";
