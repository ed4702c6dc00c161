import { Children, isValidElement } from "react";
import type { PickerOption } from "../platform/OptionPicker.types";
import type { OptionProps, SelectProps } from "./types";

interface SelectTexts {
	placeholder: string | undefined;
	/** For the empty option if there is no placeholder. */
	emptyLabel: string;
}

/**
 * The options in order. An empty one comes first if none of them is selected, as for a value that is no longer offered, or
 * if there is a placeholder.
 */
export function getOptions(
	children: SelectProps["children"],
	selectedValue: string | null | undefined,
	{ placeholder, emptyLabel }: SelectTexts,
): PickerOption[] {
	const options = Children.toArray(children)
		.filter((child) => isValidElement<OptionProps>(child))
		.map(({ props }) => ({
			label: Children.toArray(props.children).join(""),
			value: props.value,
			isActive: props.value === selectedValue,
		}));
	const isSelected = options.some(({ isActive, value }) => isActive && value);
	if (isSelected && !placeholder) return options;
	const emptyOption = { label: placeholder || emptyLabel, value: "", isActive: !isSelected };
	return [emptyOption, ...options];
}
