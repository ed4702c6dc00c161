import { useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useInsets } from "./safeArea";

const SPACE_ABOVE_KEYBOARD_PX = 10;

/** The padding below an element at the bottom edge. It grows with the keyboard. */
export function KeyboardSpace() {
	const { bottom } = useInsets();
	// Uses the keyboard's height, since Android doesn't report a smaller window.
	const { height } = useReanimatedKeyboardAnimation();
	const style = useAnimatedStyle(() => ({
		height: Math.max(SPACE_ABOVE_KEYBOARD_PX - height.value, bottom),
	}));
	return <Animated.View style={style} />;
}
