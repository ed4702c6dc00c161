export { ErrorOverlay } from "./ErrorOverlay";
export { ErrorStatus } from "./ErrorStatus";
