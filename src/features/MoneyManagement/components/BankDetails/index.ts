export { BankDetails, useAccountTypeLabel } from "./BankDetails";
