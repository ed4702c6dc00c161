export { JobVisitFragment } from "./documents";
export { type JobPermissions, useJobPermissions } from "./useJobPermissions";
export { type Job, useJobQuery, useJobQueryVariables } from "./useJobQuery";
