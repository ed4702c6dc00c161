export { JobVisitFragment } from "./documents";
export { useFreshJob } from "./useFreshJob";
export { useJobPermissions } from "./useJobPermissions";
export { type Job, useJobQuery } from "./useJobQuery";
