export { FilterSearchInput } from "./FilterSearchInput";
export type { FilterOptions, SearchField } from "./types";
