export { CallToActionName } from "./callToActionNames";
export { useCallToAction } from "./useCallToAction";
