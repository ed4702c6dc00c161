export { UnfinishedChoice } from "./UnfinishedChoice";
export { VisitActionsBottomSheet } from "./VisitActionsBottomSheet";
