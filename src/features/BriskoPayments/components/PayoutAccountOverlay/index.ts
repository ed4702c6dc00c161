export { PayoutAccountOverlayLoader as PayoutAccountOverlay } from "./PayoutAccountOverlayLoader";
