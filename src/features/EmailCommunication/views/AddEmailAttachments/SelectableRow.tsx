/*
 * Lays out a preview, one or two texts and, if the selection can change, a checkbox. The row is
 * controlled: a press only reports the opposite of isChosen, and the box changes once the parent
 * passes the new value.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Checkbox, PressableRow, Text } from "@/tessaline";

interface SelectableRowProps {
	text: string;
	details?: string;
	/** Shown before the texts. It handles its own presses. */
	preview: ReactNode;
	isChosen: boolean;
	/** Without it, the selection can't be changed. */
	onChange?: (isChosen: boolean) => void;
}

/** A file with a checkbox. */
export function SelectableRow({ text, details, preview, isChosen, onChange }: SelectableRowProps) {
	const styles = useStyles();
	// Both branches below show these texts. Without onChange they stand alone, and isChosen isn't
	// shown.
	const texts = (
		<View style={styles.texts}>
			<Text emphasis="strong" selectable={false}>
				{text}
			</Text>
			{details ? (
				<Text level="textSupporting" variation="subdued">
					{details}
				</Text>
			) : null}
		</View>
	);
	// The preview stays outside the pressable part, so that pressing it doesn't toggle the choice.
	return (
		<View style={styles.row}>
			{preview}
			{onChange ? (
				<PressableRow
					accessibilityRole="checkbox"
					accessibilityLabel={text}
					accessibilityState={{ checked: isChosen }}
					onPress={() => onChange(!isChosen)}
					style={styles.choice}
				>
					{texts}
					<View pointerEvents="none" aria-hidden>
						<Checkbox checked={isChosen} />
					</View>
				</PressableRow>
			) : (
				texts
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
	choice: { flex: 1, flexDirection: "row", alignItems: "center" },
	texts: { flex: 1, paddingHorizontal: tokens["space-small"] },
}));
