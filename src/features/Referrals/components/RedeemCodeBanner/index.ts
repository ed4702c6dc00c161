export { RedeemCodeBanner } from "./RedeemCodeBanner";
