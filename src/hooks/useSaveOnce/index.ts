export {
	type Attempt,
	type Attempts,
	attemptsInForm,
	attemptsOnPhone,
	isSame,
	isSameText,
} from "./attempts";
export { type Alike, createSaveOnce, isFrom, isMadeHere, type Saving } from "./createSaveOnce";
export { findNew, likeliestFirst, readNewest } from "./findNew";
export { useAskIfAnother } from "./useAskIfAnother";
export { type Entry, useCreateOnce } from "./useCreateOnce";
export { useIdsBefore } from "./useIdsBefore";
export { useSaveOnce } from "./useSaveOnce";
export { type FormAttempts, useFormAttempts } from "./useSentDraft";
export { useTellOfOther } from "./useTellOfOther";
