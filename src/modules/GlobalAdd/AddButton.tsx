import { useIntl } from "react-intl";
import { Animated, Pressable } from "react-native";
import { buildThemedStyles, Icon } from "@/tessaline";
import { messages } from "./messages";
import { MODAL_CLOSE_ANIMATION_DURATION, useAnimatedNumber } from "./useAnimatedNumber";
import { ADD_BUTTON_SIZE } from "./usePositionStyles";

interface AddButtonProps {
	open: boolean;
	includeShadow?: boolean;
	/** Without it, the button is only decoration. */
	onPress?: () => void;
}

/** By default, browsers wait 50 ms to see whether the finger scrolls. */
const pressWithoutDelay = { delayPressIn: 0 };

/** Rotates and fades out while the menu opens, and reappears at once when it closes. */
export function AddButton({ open, includeShadow = false, onPress }: AddButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// The open menu has its own copy of this button, which rotates back while the menu closes.
	const turnsBackAtOnce = Boolean(onPress) && !open;
	const rotation = useAnimatedNumber(open ? 1 : 0, {
		from: 0,
		duration: turnsBackAtOnce ? 0 : MODAL_CLOSE_ANIMATION_DURATION,
	});
	const opacity = useAnimatedNumber(open ? 0 : 1, {
		from: 1,
		duration: open ? 1.5 * MODAL_CLOSE_ANIMATION_DURATION : 0,
	});
	const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "-45deg"] });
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
			{...pressWithoutDelay}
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
