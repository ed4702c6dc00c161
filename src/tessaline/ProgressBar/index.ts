export { calculateWidth } from "./calculateWidth";
export { ProgressBar } from "./ProgressBar";
export { ProgressBarInner } from "./ProgressBarInner";
export { ProgressBarStepped } from "./ProgressBarStepped";
export { sizeStyles } from "./styles";
export type * from "./types";
