export { formatAppliedTo, formattedAddress, getPaidThrough, getPaymentType } from "./labels";
