export { UnfinishedChoiceBanner } from "./UnfinishedChoiceBanner";
export { VisitActionsBottomSheet } from "./VisitActionsBottomSheet";
