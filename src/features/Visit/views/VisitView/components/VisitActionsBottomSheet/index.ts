export { VisitActionsBottomSheet } from "./VisitActionsBottomSheet";
