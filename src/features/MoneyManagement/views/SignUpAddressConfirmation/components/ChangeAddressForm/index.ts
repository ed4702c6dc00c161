export { ChangeAddressForm, type ConfirmedDetails } from "./ChangeAddressForm";
