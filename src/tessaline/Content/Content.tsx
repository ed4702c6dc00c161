import { Children, isValidElement } from "react";
import { View } from "react-native";
import { useTessalineTheme } from "../theme";
import { getSpace, useStyles } from "./styles";
import type { ContentProps } from "./types";

/** Stacks its children with even gaps. In a row they share the width equally. */
export function Content({
	children,
	direction = "vertical",
	spacing = "base",
	childSpacing = "base",
	UNSAFE_style,
}: ContentProps) {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const isRow = direction === "horizontal";
	const items = Children.toArray(children);
	const gap = getSpace(tokens, childSpacing);
	return (
		<View
			style={[{ padding: getSpace(tokens, spacing) }, isRow && styles.row, UNSAFE_style?.container]}
		>
			{items.length === 1
				? items
				: items.map((item, index) => (
						<View
							// Uses the child's own key instead of its position. Otherwise, when an element appears above, a field
							// would lose its input and a button the focus.
							key={isValidElement(item) ? item.key : index}
							style={[
								isRow && styles.equalWidth,
								index > 0 && (isRow ? { marginStart: gap } : { marginTop: gap }),
								UNSAFE_style?.childWrapper,
							]}
						>
							{item}
						</View>
					))}
		</View>
	);
}
