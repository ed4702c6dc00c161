export { JobFormEditSubmitButton, NextNavigationPages } from "./JobFormEditSubmitButton";
export { ProgressBanner } from "./ProgressBanner";
export { ProgressCounter } from "./ProgressCounter";
