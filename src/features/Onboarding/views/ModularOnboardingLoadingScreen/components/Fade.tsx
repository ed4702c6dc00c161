import { type PropsWithChildren, useEffect, useRef } from "react";
import { Animated, Platform } from "react-native";
import { ANIMATION_TIME } from "../timing";

interface Props {
	/** How long it stays invisible. */
	delay: number;
	/** How long it then stays; permanently if undefined. */
	stay?: number;
}

/** Fades its children in, and may fade them out again. Fading isn't movement, so it ignores reduced motion. */
export function Fade({ delay, stay, children }: PropsWithChildren<Props>) {
	const opacity = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const fade = (toValue: number, after: number) =>
			Animated.timing(opacity, {
				toValue,
				delay: after,
				duration: ANIMATION_TIME,
				useNativeDriver: Platform.OS !== "web",
			});
		const steps = [fade(1, delay), ...(stay === undefined ? [] : [fade(0, stay)])];
		const sequence = Animated.sequence(steps);
		sequence.start();
		return () => sequence.stop();
	}, [opacity, delay, stay]);
	return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
