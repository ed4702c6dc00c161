export { ReferralIncentiveCard } from "./ReferralIncentiveCard";
