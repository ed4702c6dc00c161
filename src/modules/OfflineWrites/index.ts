export { RefusedWrites } from "./RefusedWrites";
export { useDescribeWrite } from "./useDescribeWrite";
