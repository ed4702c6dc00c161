export { AdditionalContacts, type Contact } from "./AdditionalContacts";
