export { PullList, useGateScroll, usePullGate } from "./pullGate";
export { RefreshableWrapper } from "./RefreshableWrapper";
export type { GestureWrapper, PullGate } from "./types";
