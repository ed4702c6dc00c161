export { addKeptNoteToDraft, contentOfNote, keepNoteContent } from "./keepRefusedNote";
export {
	findRefusedNote,
	isOutOfReach,
	markReadAndKeepNotes,
	refusedNotesWithoutDraft,
} from "./readRefusedWrites";
export { useConfirmLeaving } from "./useConfirmLeaving";
export { useDescribeWrite } from "./useDescribeWrite";
