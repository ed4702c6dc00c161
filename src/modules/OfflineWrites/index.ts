export { bringKeptNote, contentOfNote, keepForNote } from "./keepRefusedNote";
export {
	findRefusedNote,
	isOutOfReach,
	leftNotes,
	markReadAndKeepNotes,
} from "./readRefusedWrites";
export { useAskToLeave } from "./useAskToLeave";
export { useDescribeWrite } from "./useDescribeWrite";
