export { collectJobSignature } from "./collectJobSignature";
export { useCloseJobWorker } from "./useCloseJobWorker";
export { useJobDeleteWorker } from "./useJobDeleteWorker";
export { useJobReopen } from "./useJobStatusChange";
export { useSendBookingConfirmation } from "./useSendBookingConfirmation";
