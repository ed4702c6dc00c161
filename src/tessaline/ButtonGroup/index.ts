export { getActions } from "./actions";
export * from "./ButtonGroup";
export * from "./types";
export { usePreventTapWhenOffline } from "./usePreventTapWhenOffline";
