export { RedeemCode } from "./RedeemCode";
