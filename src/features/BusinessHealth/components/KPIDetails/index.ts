export { DetailsErrorState } from "./DetailsErrorState";
export { KPIDetails, KPIRow, useKPIDetailsLoading } from "./KPIDetails";
export { KPIRows } from "./KPIRows";
