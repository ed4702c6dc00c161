import { plain } from "../plain";
import type { BottomSheetOptionProps, BottomSheetProps } from "./types";

export const BottomSheet = (_props: BottomSheetProps) => null;
export const BottomSheetOption = ({ text }: BottomSheetOptionProps) => plain(text);
