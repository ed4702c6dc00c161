export { type ClientPermissions, useClientViewPermissions } from "./useClientViewPermissions";
export { useHomeForAttachmentsSplit } from "./useHomeForAttachmentsSplit";
export { useTaxRates } from "./useTaxRates";
