export { isCompanyName, isPersonName } from "./nameRules";
