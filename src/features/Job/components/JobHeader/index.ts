export { JobHeader, jobIcon } from "./JobHeader";
export { useCachedJobTitle } from "./useJobTitle";
