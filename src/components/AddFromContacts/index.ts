export { AddFromContacts } from "./AddFromContacts";
export { type ImportedContact, parseContact } from "./parseContact";
export { selectNativeContact } from "./selectNativeContact";
