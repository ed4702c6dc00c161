import { StyleSheet, View, type ViewProps } from "react-native";
import { DRIFT, SLOWNESS } from "./drift";

const prefersStillness = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

/** The browser moves it by itself. */
export const Drift = (props: ViewProps) => (
	<View {...props} style={[props.style, prefersStillness() ? undefined : styles.drifting]} />
);

const styles = StyleSheet.create({
	drifting: {
		animationKeyframes: [{ from: { transform: [] }, to: { transform: DRIFT } }],
		// A picture that moves makes the first press wait.
		animationDelay: "1.5s",
		animationDuration: `${SLOWNESS}ms`,
		animationTimingFunction: "ease-in-out",
		animationDirection: "alternate",
		animationIterationCount: "infinite",
	} as object,
});
