export { JobFormEditSubmitButton } from "./JobFormEditSubmitButton";
export { type NextNavigationPage, NextNavigationPages } from "./nextNavigationPages";
export { ProgressBanner } from "./ProgressBanner";
export { ProgressCounter } from "./ProgressCounter";
