export { JobVisitFragment } from "./documents";
export { useFreshJob } from "./useFreshJob";
export { type JobPermissions, useJobPermissions } from "./useJobPermissions";
export { type Job, useJobQuery, useJobQueryVariables } from "./useJobQuery";
