export { contentOfNote } from "./keepRefusedNote";
export { RefusedWrites } from "./RefusedWrites";
export { findRefusedNote, isOutOfReach, leftNotes, markRead } from "./readRefusedWrites";
export { useDescribeWrite } from "./useDescribeWrite";
