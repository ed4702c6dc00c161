export { CARD_COMPANY_DETECTORS } from "./cardCompanies";
export { isPciCompliant, isValidLuhn } from "./pciCompliance";
export { usePciRule } from "./usePciRule";
