export { mergeLists } from "./mergeLists";
export { readInput, useInternalFormLocalCache } from "./useInternalFormLocalCache";
