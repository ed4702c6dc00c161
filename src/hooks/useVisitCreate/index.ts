export { type NewVisit, useVisitCreate, VISIT_CREATE } from "./useVisitCreate";
