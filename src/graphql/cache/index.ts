export { addMissingData } from "./addMissingData";
export { createInMemoryCache } from "./createInMemoryCache";
export { TEMP_NOTE_ID_PREFIX } from "./mergeNotes";
export { isDayFetched, ownDayFetched } from "./timeSheetLists";
export {
	entriesAround,
	findRunningEntry,
	type KnownVisit,
	readVisit,
	secondsBetween,
	updateCacheAfterClockIn,
	updateCacheAfterClockOut,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "./timeSheetUpdates";
export { typePolicies } from "./typePolicies";
export { updateCacheAfterFormSave } from "./updateCacheAfterFormSave";
export { logOfflineNoteSave, updateCacheAfterNoteCreation } from "./updateCacheAfterNoteCreation";
export { withLayerPrefix } from "./withLayerPrefix";
