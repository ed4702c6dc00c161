export { useCachedVisitTitle } from "./useCachedVisitTitle";
export { VisitHeader, visitIcon } from "./VisitHeader";
