export { SignUpEntryLoader as SignUpEntry } from "./SignUpEntryLoader";
