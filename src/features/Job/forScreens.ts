/** For screens that load later: the app reads `index.ts` when it starts. */
export { useBillJob } from "./hooks/useBillJob";
export { DEFAULT_FORM_STATE } from "./views/JobCreate/formState";
export { createSubmitData } from "./views/JobCreate/submitData";
export { countNewJob, jobSaving } from "./views/JobCreate/useJobCreate";
