export { ReferralsLoader as Referrals } from "./ReferralsLoader";
