export {
	deleteCopies,
	deleteStoredDay,
	isTimeSheetQuery,
	markHoursOutdated,
	readCopy,
	readStoredDay,
	type StoredDayQuery,
	storeCopy,
	writeStoredDay,
} from "./copies";
export * from "./keys";
export { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
export { onStorageChange, storage } from "./storage";
export { storeEssential } from "./storeEssential";
export { storeOptional } from "./storeOptional";
export { unconfirmedRequests } from "./unconfirmedRequests";
export { useLocalStorageObjectListener } from "./useLocalStorageObjectListener";
export { userStorageKey } from "./userStorageKey";
