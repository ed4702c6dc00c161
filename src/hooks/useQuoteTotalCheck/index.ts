export { hasTotalChanged, lastSeenTotals } from "./lastSeenTotals";
export { useQuoteTotalCheck } from "./useQuoteTotalCheck";
