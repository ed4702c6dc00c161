export { PlaidLaunchContentOverlay } from "./PlaidLaunchContentOverlay";
