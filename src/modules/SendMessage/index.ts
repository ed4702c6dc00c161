export { checkProposedText } from "./checkProposedText";
export { openSentRecord } from "./openSentRecord";
export { useMessageErrors } from "./useMessageErrors";
export { useWaitUntilMarkedSent } from "./useWaitUntilMarkedSent";
