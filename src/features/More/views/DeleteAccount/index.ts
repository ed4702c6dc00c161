export { DeletionRequestLoader as DeleteAccount } from "./DeletionRequestLoader";
