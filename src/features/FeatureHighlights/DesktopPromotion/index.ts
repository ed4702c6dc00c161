export { DesktopPromotion } from "./DesktopPromotion";
