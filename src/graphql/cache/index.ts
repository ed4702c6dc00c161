export { createInMemoryCache } from "./createInMemoryCache";
export { fillGaps } from "./fillGaps";
export { TEMP_NOTE_ID_PREFIX } from "./mergeNotes";
export { isAnswered, ownDayAnswered } from "./timeSheetLists";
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
export { withOwnLayers } from "./withOwnLayers";
