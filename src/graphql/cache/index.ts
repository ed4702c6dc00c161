export { createInMemoryCache } from "./createInMemoryCache";
export { mergeNotes, TEMP_NOTE_ID_PREFIX } from "./mergeNotes";
export {
	endRunningEntries,
	findRunningEntry,
	updateCacheAfterClockIn,
	updateCacheAfterClockOut,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "./timeSheetUpdates";
export { typePolicies } from "./typePolicies";
export { updateCacheAfterNoteCreation } from "./updateCacheAfterNoteCreation";
export { withOwnLayers } from "./withOwnLayers";
