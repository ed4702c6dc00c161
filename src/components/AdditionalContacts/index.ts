export { AdditionalContacts } from "./AdditionalContacts";
