import { StyleSheet, View, type ViewProps } from "react-native";
import { tokens } from "../theme";
import { prefersReducedMotion } from "./prefersReducedMotion.web";

const fadeIn = [{ from: { opacity: 0 }, to: { opacity: 1 } }];
const pulse = [{ "0%": { opacity: 1 }, "50%": { opacity: 0.5 }, "100%": { opacity: 1 } }];
const [fadeMs, pulseMs] = [tokens["timing-quick"], tokens["timing-loading"] * 2];

// Browser animations, which continue while the app is busy rendering the loaded content.
const styles = StyleSheet.create({
	fading: {
		animationKeyframes: fadeIn,
		animationDuration: `${fadeMs}ms`,
		animationDelay: `${fadeMs}ms`,
		animationFillMode: "both",
	} as object,
	pulsing: {
		animationKeyframes: [...fadeIn, ...pulse],
		animationDuration: `${fadeMs}ms, ${pulseMs}ms`,
		animationDelay: `${fadeMs}ms, ${fadeMs * 2}ms`,
		animationIterationCount: "1, infinite",
		animationFillMode: "backwards, none",
	} as object,
});

export const Pulse = ({ style, ...rest }: ViewProps) => (
	<View {...rest} style={[style, prefersReducedMotion() ? styles.fading : styles.pulsing]} />
);
