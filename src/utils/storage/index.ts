export * from "./keys";
export { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
export { type Storable, storage } from "./storage";
export { useLocalStorageObjectListener } from "./useLocalStorageObjectListener";
