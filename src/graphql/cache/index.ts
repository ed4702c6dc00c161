export { createInMemoryCache } from "./createInMemoryCache";
export { mergeNotes } from "./mergeNotes";
export {
	findRunningEntry,
	updateCacheAfterClockIn,
	updateCacheAfterClockOut,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "./timeSheetUpdates";
export { typePolicies } from "./typePolicies";
export { TEMP_NOTE_ID_PREFIX, updateCacheAfterNoteCreation } from "./updateCacheAfterNoteCreation";
export { withOwnLayers } from "./withOwnLayers";
