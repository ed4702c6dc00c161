import { useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useInsets } from "./safeArea";

const DISTANCE = 10;

/** The free space under what stands at the lower edge: it grows with the keyboard, which covers the rest. */
export function KeyboardSpace() {
	const { bottom } = useInsets();
	// Android reports no smaller window for it either, so its own height counts.
	const { height } = useReanimatedKeyboardAnimation();
	const style = useAnimatedStyle(() => ({ height: Math.max(DISTANCE - height.value, bottom) }));
	return <Animated.View style={style} />;
}
