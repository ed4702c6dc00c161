export { CARD_COMPANY_DETECTORS } from "./cardCompanies";
export { pciComplianceMessages } from "./messages";
export { isPciCompliant, isValidLuhn } from "./pciCompliance";
export { usePciRule } from "./usePciRule";
