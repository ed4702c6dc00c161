export { deleteCopies, readCopy, storeCopy } from "./copies";
export * from "./keys";
export { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
export { onStorageChange, storage } from "./storage";
export {
	deleteStoredDay,
	isTimeSheetQuery,
	markHoursOutdated,
	readStoredDay,
	type StoredDayQuery,
	writeStoredDay,
} from "./storedDay";
export { storeEssential } from "./storeEssential";
export { storeOptional } from "./storeOptional";
export { unconfirmedRequests } from "./unconfirmedRequests";
export { useLocalStorageObjectListener } from "./useLocalStorageObjectListener";
export { userStorageKey } from "./userStorageKey";
