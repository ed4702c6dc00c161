export { ReferralsTermsOfUseLoader as ReferralsTermsOfUse } from "./ReferralsTermsOfUseLoader";
