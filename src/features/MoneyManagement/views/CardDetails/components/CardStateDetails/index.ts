export { CanceledDetails, ProcessingDetails, SentDetails } from "./CardStateDetails";
