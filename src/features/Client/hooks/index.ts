export { useHomeForAttachmentsSplit } from "./useHomeForAttachmentsSplit";
export { useTaxRates } from "./useTaxRates";
