export { UPSERT_CLIENT } from "./clientDocuments";
export { useBlankClient } from "./useBlankClient";
export { type UpdateClient, useClientCreateReducer } from "./useClientCreateReducer";
export { type ClientPermissions, useClientViewPermissions } from "./useClientViewPermissions";
export { useHomeForAttachmentsSplit } from "./useHomeForAttachmentsSplit";
export { countNewClient, useSaveClient } from "./useSaveClient";
export { useTaxRates } from "./useTaxRates";
export { useUpsertClient } from "./useUpsertClient";
