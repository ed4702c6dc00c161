export { JobFormEditSubmitButton, NextNavigationPages } from "./JobFormEditSubmitButton";
export { ProgressBanner, ProgressCounter } from "./ProgressBanner";
