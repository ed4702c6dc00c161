/*
 * Renders the tiles from which a payment method is chosen: a plain one around any content, and one
 * with a title and an explanation. Neither holds state; the parent passes in whether a tile is
 * selected and reacts to the press. Both take their look from one set of themed styles, so a
 * change there affects both.
 */
import type { ReactNode } from "react";
import { Keyboard } from "react-native";
import { buildThemedStyles, Heading, PressableRow, Text } from "@/tessaline";

interface PaymentMethodTileProps {
	selected: boolean;
	onSelect: () => void;
	children: ReactNode;
	/**
	 * In a wrapping row, a basis of 40% lets two tiles fit but not three, and both then grow to
	 * fill the row.
	 */
	isInGrid?: boolean;
	testID?: string;
}

/** One method in a list of choices. */
export function PaymentMethodTile({
	selected,
	onSelect,
	children,
	isInGrid,
	testID,
}: PaymentMethodTileProps) {
	const styles = useStyles();
	// Later styles win, so the border and padding of a selected tile override the plain ones.
	return (
		<PressableRow
			accessibilityRole="radio"
			accessibilityState={{ checked: selected }}
			onPressIn={Keyboard.dismiss}
			onPress={onSelect}
			testID={testID}
			style={[styles.tile, isInGrid && styles.inGrid, selected && styles.selected]}
		>
			{children}
		</PressableRow>
	);
}

interface PaymentMethodSelectableProps {
	supportText: string;
	title: string;
	/** Undefined for a row that leads to more choices. */
	selected?: boolean;
	onSelect: () => void;
}

/** A method with an explanation, or a row that leads to more choices. */
export function PaymentMethodSelectable({
	supportText,
	title,
	selected,
	onSelect,
}: PaymentMethodSelectableProps) {
	const styles = useStyles();
	// The test is for undefined, not for a falsy value: false still gives an unchecked radio
	// button.
	return (
		<PressableRow
			accessibilityRole={selected === undefined ? "button" : "radio"}
			accessibilityState={selected === undefined ? undefined : { checked: selected }}
			onPressIn={Keyboard.dismiss}
			onPress={onSelect}
			testID="paymentMethodSelectable"
			style={[styles.tile, selected && styles.selected]}
		>
			<Text level="textSupporting" variation="subdued">
				{supportText}
			</Text>
			<Heading level="subHeading">{title}</Heading>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => {
	const thinBorder = tokens["border-base"];
	// Border plus padding is the same in both states. With borders of 1 and 3 and a padding of 8,
	// 1 + 8 = 3 + 6.
	const thickBorder = tokens["border-thick"];
	return {
		tile: {
			minHeight: tokens["space-extravagant"],
			justifyContent: "center",
			padding: tokens["space-slim"],
			borderWidth: thinBorder,
			borderColor: tokens["color-border"],
			borderRadius: tokens["radius-large"],
			backgroundColor: tokens["color-surface"],
		},
		inGrid: { flexBasis: "40%", flexGrow: 1, minHeight: 56 },
		selected: {
			borderWidth: thickBorder,
			borderColor: tokens["color-greyBlue--dark"],
			// Keeps the content in place although the border is thicker.
			padding: tokens["space-slim"] - (thickBorder - thinBorder),
		},
	};
});
