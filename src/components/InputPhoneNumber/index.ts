export { InputPhoneNumber } from "./InputPhoneNumber";
