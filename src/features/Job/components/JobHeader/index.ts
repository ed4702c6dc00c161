export { JobHeader } from "./JobHeader";
export { useKnownJobTitle } from "./useJobTitle";
