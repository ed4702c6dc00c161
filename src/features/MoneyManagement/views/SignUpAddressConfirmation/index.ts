export { SignUpAddressConfirmationLoader as SignUpAddressConfirmation } from "./SignUpAddressConfirmationLoader";
