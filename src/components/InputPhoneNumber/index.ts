export { InputPhoneNumber } from "./InputPhoneNumber";
export { formatPhoneText } from "./phoneText";
