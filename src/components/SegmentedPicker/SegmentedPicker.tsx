import { useState } from "react";
import { type AccessibilityState, View } from "react-native";
import { Slide } from "@/components/Slide";
import { buildThemedStyles, PressableRow, Typography, useTessalineTheme } from "@/tessaline";

interface SegmentedPickerOption<Value> {
	label: string;
	value: Value;
}

interface Props<Value> {
	/** If it is none of the options, nothing is selected. */
	value: Value;
	onSelect: (value: Value) => void;
	options: readonly SegmentedPickerOption<Value>[];
}

/** A few options side by side. The marker slides to the selected one. */
export function SegmentedPicker<Value extends string>({ value, onSelect, options }: Props<Value>) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const [width, setWidth] = useState(0);
	const selectedIndex = options.findIndex((option) => option.value === value);
	const segmentWidth = width / options.length;
	return (
		<View
			accessibilityRole="radiogroup"
			style={styles.picker}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
		>
			{width > 0 && selectedIndex >= 0 ? (
				<Slide
					x={segmentWidth * selectedIndex}
					duration={tokens["timing-base"]}
					style={[styles.highlight, { width: segmentWidth }]}
				>
					<View style={styles.bar} />
				</Slide>
			) : null}
			{options.map((option) => (
				<SegmentedPickerTitle
					key={option.value}
					title={option.label}
					accessibilityState={{ selected: option.value === value }}
					onPressBar={() => onSelect(option.value)}
				/>
			))}
		</View>
	);
}

interface TitleProps {
	title: string;
	accessibilityState: AccessibilityState;
	onPressBar: () => void;
}

function SegmentedPickerTitle({ title, accessibilityState, onPressBar }: TitleProps) {
	const styles = useStyles();
	const { selected } = accessibilityState;
	return (
		<PressableRow
			accessibilityRole="radio"
			accessibilityState={{ ...accessibilityState, checked: selected }}
			accessibilityLabel={title}
			// The control is smaller than a touch area should be.
			hitSlop={touchArea}
			style={styles.title}
			onPress={onPressBar}
		>
			<Typography
				size="small"
				fontWeight={selected ? "semiBold" : "medium"}
				// Grey sets the other options apart from the chosen one.
				color={selected ? "heading" : "textSecondary"}
				align="center"
				allowFontScaling={false}
				selectable={false}
			>
				{title}
			</Typography>
		</PressableRow>
	);
}

const touchArea = { top: 6, bottom: 6 };

const useStyles = buildThemedStyles((tokens) => ({
	picker: {
		flexDirection: "row",
		// Slightly higher than the highlight needs, so that it is easier to hit.
		height: 36,
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-inactive--surface"],
	},
	highlight: {
		position: "absolute",
		top: 0,
		left: 0,
		bottom: 0,
		padding: tokens["space-smallest"],
	},
	bar: {
		flex: 1,
		borderRadius: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-low"],
	},
	title: { flex: 1, justifyContent: "center" },
}));
