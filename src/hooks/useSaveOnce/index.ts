export {
	type Attempt,
	type Attempts,
	attemptsInForm,
	attemptsOnPhone,
	isCorrection,
	isSame,
	isSameText,
} from "./attempts";
export { type Alike, createSaveOnce, isFrom, isMadeHere, type Saving } from "./createSaveOnce";
export { findNew, readNewest } from "./findNew";
export { useIdsBefore } from "./useIdsBefore";
export { useSaveOnce } from "./useSaveOnce";
export { type FormAttempts, useFormAttempts, useSentDraft } from "./useSentDraft";
export { useTellOfChanges } from "./useTellOfChanges";
export { useTellOfOther } from "./useTellOfOther";
