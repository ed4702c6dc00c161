export { contentOfNote } from "./keepRefusedNote";
export { RefusedWrites } from "./RefusedWrites";
export { findRefusedNote, isOutOfReach, leftNotes, markRead } from "./readRefusedWrites";
export { useAskToLeave } from "./useAskToLeave";
export { useDescribeWrite } from "./useDescribeWrite";
