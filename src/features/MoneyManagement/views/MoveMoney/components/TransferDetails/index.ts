export { TransferDetails } from "./TransferDetails";
