export * from "./BottomSheet";
export * from "./types";
