export { readInput } from "./draftValues";
export { mergeLists } from "./mergeLists";
export { useInternalFormLocalCache } from "./useInternalFormLocalCache";
