export { BottomSheet } from "./BottomSheet";
export { BottomSheetOption } from "./BottomSheetOption";
export type * from "./types";
