export { RedeemReferralCodeLoader as RedeemReferralCode } from "./RedeemReferralCodeLoader";
