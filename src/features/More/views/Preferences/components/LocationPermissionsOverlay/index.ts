export { LocationPermissionsOverlay } from "./LocationPermissionsOverlay";
export { OverlayPermission } from "./overlayContent";
