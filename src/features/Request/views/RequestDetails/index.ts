export { RequestDetails } from "./RequestDetails";
