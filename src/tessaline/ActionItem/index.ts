export { ActionItem } from "./ActionItem";
export { ActionItemContainer } from "./ActionItemContainer";
export { ActionItemGroup } from "./ActionItemGroup";
export type * from "./types";
