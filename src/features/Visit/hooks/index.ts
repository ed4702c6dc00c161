export { VISIT_DELETE, VISIT_EDIT } from "./documents";
export { useGenerateInvoiceFromVisit } from "./useGenerateInvoiceFromVisit";
export { type UnfinishedChoice, useUnfinishedChoice } from "./useUnfinishedChoice";
export { useVisitCompletion } from "./useVisitCompletion";
export { useVisitPermissions, type VisitPermissions } from "./useVisitPermissions";
export { useFreshVisit, useVisitQuery, type Visit } from "./useVisitQuery";
export { useVisitTimer, type VisitTimer } from "./useVisitTimer";
