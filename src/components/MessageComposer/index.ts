export { type Candidate, MessageComposer } from "./MessageComposer";
