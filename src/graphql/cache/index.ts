export { addMissingData } from "./addMissingData";
export { createInMemoryCache } from "./createInMemoryCache";
export { TEMP_NOTE_ID_PREFIX } from "./mergeNotes";
export { entriesAround, findRunningEntry } from "./runningEntries";
export { isDayFetched, ownDayFetched } from "./timeSheetLists";
export {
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
export { type KnownVisit, readVisit } from "./writeTimeSheetEntry";
