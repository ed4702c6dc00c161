export { ErrorOverlay } from "./ErrorOverlay";
export { ErrorStatus, type ErrorStatusProps } from "./ErrorStatus";
