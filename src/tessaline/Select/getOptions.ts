import { Children, isValidElement } from "react";
import type { PickerOption } from "../platform/OptionPicker.types";
import type { OptionProps, SelectProps } from "./types";

/** The choices in order, after the empty one where there is nothing chosen or a placeholder to go back to. */
export function getOptions(
	children: SelectProps["children"],
	current: string | null | undefined,
	placeholder: string | undefined,
	emptyLabel: string,
): PickerOption[] {
	const options = Children.toArray(children)
		.filter((child) => isValidElement<OptionProps>(child))
		.map(({ props }) => ({
			label: Children.toArray(props.children).join(""),
			value: props.value,
			isActive: props.value === current,
		}));
	if (current && !placeholder) return options;
	const empty = { label: placeholder || emptyLabel, value: "", isActive: !current };
	return [empty, ...options];
}
