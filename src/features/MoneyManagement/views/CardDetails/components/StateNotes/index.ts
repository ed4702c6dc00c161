export { CanceledDetails, ProcessingDetails, SentDetails } from "./StateNotes";
