import { plain } from "../plain";
import type { OptionProps, SelectPressableProps, SelectProps } from "./types";

export const Option = ({ children }: OptionProps) => plain(children);
export const Select = ({ label }: SelectProps) => plain(label);
export const SelectPressable = ({ children }: SelectPressableProps) => plain(null, children);
