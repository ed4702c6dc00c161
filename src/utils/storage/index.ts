export {
	type DayCopy,
	forgetCopies,
	forgetDay,
	isOfHours,
	outdateHours,
	readCopy,
	readDay,
	rememberCopy,
	rememberDay,
} from "./copies";
export { keep } from "./keep";
export * from "./keys";
export { ownKey } from "./ownKey";
export { remember } from "./remember";
export { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
export { onStored, storage } from "./storage";
export { traces } from "./traces";
export { useLocalStorageObjectListener } from "./useLocalStorageObjectListener";
