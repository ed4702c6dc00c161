export { usePaymentCollectionPermissionSplit } from "./usePaymentCollectionPermissionSplit";
