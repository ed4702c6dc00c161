import { memo } from "react";
import { View } from "react-native";
import { buildThemedStyles, CheckboxMark, Heading, PressableRow } from "@/tessaline";

interface ChecklistRowProps {
	id: string;
	label: string;
	checked: boolean;
	onToggle: (id: string) => void;
}

/** A row with a checkbox for long lists, e.g. for a person or a form. */
export const ChecklistRow = memo(function ChecklistRow({
	id,
	label,
	checked,
	onToggle,
}: ChecklistRowProps) {
	const styles = useStyles();
	return (
		<PressableRow
			testID={id}
			accessibilityRole="checkbox"
			accessibilityLabel={label}
			accessibilityState={{ checked }}
			onPress={() => onToggle(id)}
			style={styles.row}
		>
			<View style={styles.label}>
				<Heading level="subHeading">{label}</Heading>
			</View>
			<CheckboxMark checked={checked} />
		</PressableRow>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		minHeight: 56,
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
	label: { flex: 1 },
}));
