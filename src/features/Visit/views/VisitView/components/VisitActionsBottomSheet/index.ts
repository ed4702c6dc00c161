export { ChoiceLeft } from "./ChoiceLeft";
export { VisitActionsBottomSheet } from "./VisitActionsBottomSheet";
