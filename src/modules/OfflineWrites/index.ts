export { RefusedWrites } from "./RefusedWrites";
export { markRefusedNoteRead } from "./readRefusedWrites";
export { useDescribeWrite } from "./useDescribeWrite";
