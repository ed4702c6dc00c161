import { memo } from "react";
import { View } from "react-native";
import { buildThemedStyles, CheckboxMark, Heading, PressableRow } from "@/tessaline";

interface TeamMemberProps {
	item: { id: string; primaryText: string };
	checked: boolean;
	onToggleSelectUser: (id: string) => void;
}

/** One person of a checklist. */
export const TeamMember = memo(function TeamMember({
	item: { id, primaryText },
	checked,
	onToggleSelectUser,
}: TeamMemberProps) {
	const styles = useStyles();
	return (
		<PressableRow
			testID={id}
			accessibilityRole="checkbox"
			accessibilityLabel={primaryText}
			accessibilityState={{ checked }}
			onPress={() => onToggleSelectUser(id)}
			style={styles.row}
		>
			<View style={styles.name}>
				<Heading level="subHeading">{primaryText}</Heading>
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
	name: { flex: 1 },
}));
