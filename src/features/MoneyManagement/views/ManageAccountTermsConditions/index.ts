export { ManageAccountTermsConditions } from "./ManageAccountTermsConditions";
