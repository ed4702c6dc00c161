export { AmountOverlay } from "./AmountOverlay";
