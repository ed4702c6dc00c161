export { useInternalFormLocalCache } from "./useInternalFormLocalCache";
