export { RequestedChangesEditLoader as RequestedChangesEdit } from "./RequestedChangesEditLoader";
