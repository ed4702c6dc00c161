import { View } from "react-native";
import { ActivityIndicator, buildThemedStyles, PressableRow, Typography } from "@/tessaline";

interface Pill {
	displayText: string;
	/** Passed to `onPillClick`. */
	prompt: string;
	loading?: boolean;
	disabled?: boolean;
}

interface FollowupPillsProps {
	prompts: readonly Pill[];
	onPillClick: (pressed: { message: string }) => void;
	/** Arranges the pills in rows that wrap, instead of one column. */
	inline?: boolean;
}

/** Suggested replies, each sent with one tap. */
export function FollowupPills({ prompts, onPillClick, inline = false }: FollowupPillsProps) {
	const styles = useStyles();
	return (
		<View style={inline ? styles.inline : styles.stacked}>
			{prompts.map(({ displayText, prompt, loading = false, disabled = false }, index) => (
				<PressableRow
					key={index}
					accessibilityLabel={displayText}
					accessibilityState={{ busy: loading }}
					disabled={disabled || loading}
					style={[styles.pill, disabled && styles.disabled]}
					onPress={() => onPillClick({ message: prompt })}
				>
					<Typography
						size="small"
						fontWeight="semiBold"
						lineHeight="tight"
						color="base-teal--300"
						selectable={false}
						UNSAFE_style={{ textStyle: { flexShrink: 1 } }}
					>
						{displayText}
					</Typography>
					{loading ? <ActivityIndicator size="small" /> : null}
				</PressableRow>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	stacked: {
		alignItems: "flex-start",
		gap: tokens["space-small"],
		marginTop: tokens["space-smaller"],
		marginBottom: tokens["space-small"],
	},
	inline: {
		flexDirection: "row",
		flexWrap: "wrap",
		gap: tokens["space-small"],
		marginBottom: tokens["space-small"],
	},
	pill: {
		flexDirection: "row",
		alignItems: "center",
		maxWidth: "100%",
		minHeight: 44,
		gap: tokens["space-small"],
		paddingVertical: tokens["space-small"],
		paddingHorizontal: tokens["space-slim"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	},
	disabled: { opacity: tokens["opacity-pressed"] },
}));
