import { useIntl } from "react-intl";
import { Animated, Pressable } from "react-native";
import { buildThemedStyles, Icon } from "@/tessaline";
import { MODAL_CLOSE_ANIMATION_DURATION, useGlide } from "./animation";
import { messages } from "./messages";
import { ADD_BUTTON_SIZE } from "./usePositionStyles";

interface AddButtonProps {
	open: boolean;
	includeShadow?: boolean;
	/** Without it, the button is only decoration. */
	onPress?: () => void;
}

/** By default, browsers wait 50 ms to see whether the finger scrolls. */
const atOnce = { delayPressIn: 0 };

/** Rotates and fades out while the menu opens, and reappears at once when it closes. */
export function AddButton({ open, includeShadow = false, onPress }: AddButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// The open menu has its own copy of this button, which rotates back while the menu closes.
	const turn = useGlide(0, open ? 1 : 0, onPress && !open ? 0 : undefined);
	const opacity = useGlide(1, open ? 0 : 1, open ? 1.5 * MODAL_CLOSE_ANIMATION_DURATION : 0);
	const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "-45deg"] });
	const circle = (
		<Animated.View
			style={[styles.circle, includeShadow && styles.shadow, { opacity, transform: [{ rotate }] }]}
		>
			<Icon name="add" color="surface" />
		</Animated.View>
	);
	if (!onPress) return circle;
	return (
		<Pressable
			{...atOnce}
			role="button"
			testID="GlobalAddButton"
			accessibilityLabel={formatMessage(
				open
					? messages.hideQuickCreateMenuButtonAccessibilityLabel
					: messages.showQuickCreateMenuButtonAccessibilityLabel,
			)}
			onPress={onPress}
			style={({ pressed }) => pressed && styles.pressed}
		>
			{circle}
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	circle: {
		width: ADD_BUTTON_SIZE,
		height: ADD_BUTTON_SIZE,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-interactive--subtle"],
	},
	shadow: tokens["shadow-base"],
	pressed: { opacity: tokens["opacity-pressed"] },
}));
