export { JobHeader, jobIcon } from "./JobHeader";
export { useKnownJobTitle } from "./useJobTitle";
