export { useVisitQueryPermissions } from "./useVisitQueryPermissions";
