export { CardHolderDetailsForm } from "./CardHolderDetailsForm";
export { formatPhoneNumber, removeNonNumericCharacters } from "./phoneNumbers";
