export { type Account, defaultAccount, type Feature, type Lab, type TaxRate } from "./account";
export { requestFineLocation } from "./requestFineLocation";
export { defaultUser, type PermissionEntry, type User } from "./user";
