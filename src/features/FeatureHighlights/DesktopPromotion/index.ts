export { DesktopPromotion } from "./DesktopPromotion";
export { DesktopPromotionPicture } from "./DesktopPromotionPicture";
