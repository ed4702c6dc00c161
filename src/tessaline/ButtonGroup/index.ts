export { getActions } from "./actions";
export { ButtonGroup } from "./ButtonGroup";
export type * from "./types";
export { usePreventTapWhenOffline } from "./usePreventTapWhenOffline";
export { useStackedButtons } from "./useStackedButtons";
