export { DetailsErrorState } from "./DetailsErrorState";
export { KPIDetails, useKPIDetailsLoading } from "./KPIDetails";
export { KPIRow } from "./KPIRow";
export { KPIRows } from "./KPIRows";
