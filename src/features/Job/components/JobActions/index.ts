export { useCloseJobWorker } from "./useCloseJobWorker";
export { useCollectJobSignature } from "./useCollectJobSignature";
export { useJobDeleteWorker } from "./useJobDeleteWorker";
export { useJobReopen } from "./useJobStatusChange";
export { useSendBookingConfirmation } from "./useSendBookingConfirmation";
