import { plain } from "../plain";
import type { FilterButtonProps, InputSearchProps } from "./types";

export const InputSearch = ({ placeholder }: InputSearchProps) => plain(placeholder);
export const FilterButton = ({ accessibilityLabel }: FilterButtonProps) =>
	plain(accessibilityLabel);
