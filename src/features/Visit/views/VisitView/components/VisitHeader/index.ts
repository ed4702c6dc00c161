export { useKnownVisitTitle } from "./useKnownVisitTitle";
export { VisitHeader, visitIcon } from "./VisitHeader";
