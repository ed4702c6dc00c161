export { CallToActionName } from "./callToActionNames";
export { CTA_FRAGMENT, CTA_LOOKUP_QUERY } from "./documents";
export { useCallToAction } from "./useCallToAction";
