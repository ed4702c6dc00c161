export { AdditionalInfo } from "./AdditionalInfo";
