export { applyOrder, idsOf, mergeListChanges, mergeTeamChanges } from "./mergeListChanges";
