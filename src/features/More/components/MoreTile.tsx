import { Pressable, View } from "react-native";
import {
	buildThemedStyles,
	Glimmer,
	Heading,
	Icon,
	InlineLabel,
	ScreenReaderGroup,
} from "@/tessaline";
import type { MenuItem } from "./types";

export function MoreTile({
	icon,
	label,
	onPress,
	loading = false,
	disabled = false,
	inlineLabelColour,
	inlineLabelText,
}: MenuItem) {
	const styles = useStyles();
	if (loading) return <Glimmer size="largest" />;
	return (
		<Pressable
			accessibilityRole="button"
			accessibilityLabel={[label, inlineLabelText].filter(Boolean).join(", ")}
			disabled={disabled}
			onPress={onPress}
			style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
		>
			<ScreenReaderGroup>
				{inlineLabelColour && inlineLabelText ? (
					<View style={styles.label}>
						<InlineLabel color={inlineLabelColour} transform="none">
							{inlineLabelText}
						</InlineLabel>
					</View>
				) : null}
				{icon ? <Icon name={icon} color={disabled ? "disabled" : "heading"} /> : null}
				<Heading level="subHeading" variation={disabled ? "subdued" : "heading"}>
					{label}
				</Heading>
			</ScreenReaderGroup>
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// No shadow: only floating elements have one.
	tile: {
		flex: 1,
		justifyContent: "flex-end",
		alignItems: "flex-start",
		gap: tokens["space-smaller"],
		padding: tokens["space-base"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
	},
	pressed: { opacity: tokens["opacity-pressed"] },
	label: { marginBottom: tokens["space-large"] },
}));
