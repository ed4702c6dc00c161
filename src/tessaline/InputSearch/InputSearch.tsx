import { useEffect } from "react";
import { Keyboard, View } from "react-native";
import { useDebouncedCallback } from "use-debounce";
import { IconButton } from "../IconButton";
import { InputText } from "../InputText";
import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles } from "../theme";
import type { FilterButtonProps, InputSearchProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	/** Shrinks in width beside a button, and keeps its height above a list. */
	container: {
		width: "100%",
		flexShrink: 1,
		minHeight: scaleLength(tokens["space-largest"] + tokens["space-small"]),
	},
}));

/** Reports every change at once, and again when the user pauses. */
export function InputSearch({
	value,
	onChange,
	onDebouncedChange,
	wait = 300,
	...props
}: InputSearchProps) {
	const reportDebounced = useDebouncedCallback(onDebouncedChange, wait);
	useEffect(() => {
		// The field drops outer spaces when it is left. That isn't another search.
		reportDebounced((value ?? "").trim());
	}, [value, reportDebounced]);
	const styles = useStyles();
	return (
		<View style={styles.container}>
			<InputText
				autoCorrect={false}
				{...props}
				value={value}
				onChangeText={(text?: string) => onChange(text ?? "")}
			/>
		</View>
	);
}

/** A button for use beside a search field. */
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
