import { useEffect } from "react";
import { Keyboard, View } from "react-native";
import { useDebouncedCallback } from "use-debounce";
import { IconButton } from "../IconButton";
import { InputText } from "../InputText";
import type { FilterButtonProps, InputSearchProps } from "./types";

/** Reports every change at once, and once more when typing pauses. */
export function InputSearch({
	value,
	onChange,
	onDebouncedChange,
	wait = 300,
	...props
}: InputSearchProps) {
	const reportLater = useDebouncedCallback(onDebouncedChange, wait);
	useEffect(() => {
		reportLater(value ?? "");
	}, [value, reportLater]);
	return (
		<View style={{ flexGrow: 1, flexShrink: 1 }}>
			<InputText
				autoCorrect={false}
				{...props}
				value={value}
				onChangeText={(text?: string) => onChange(text ?? "")}
			/>
		</View>
	);
}

/** Stands beside a search field. */
export const FilterButton = ({ accessibilityLabel, onClick }: FilterButtonProps) => (
	<IconButton
		name="filter"
		accessibilityLabel={accessibilityLabel}
		onPress={() => {
			onClick();
			Keyboard.dismiss();
		}}
	/>
);
