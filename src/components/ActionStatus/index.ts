export { ActionStatus } from "./ActionStatus";
export { failureAnimation, successAnimation } from "./statusAnimations";
