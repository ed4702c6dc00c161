import { StyleSheet, View, type ViewProps } from "react-native";
import { tokens } from "../theme";
import { prefersLessMotion } from "./prefersLessMotion.web";

const arrive = [{ from: { opacity: 0 }, to: { opacity: 1 } }];
const breathe = [{ "0%": { opacity: 1 }, "50%": { opacity: 0.5 }, "100%": { opacity: 1 } }];
const [quick, slow] = [tokens["timing-quick"], tokens["timing-loading"] * 2];

// Browser animations, which continue while the app is busy rendering the loaded content.
const styles = StyleSheet.create({
	still: {
		animationKeyframes: arrive,
		animationDuration: `${quick}ms`,
		animationDelay: `${quick}ms`,
		animationFillMode: "both",
	} as object,
	moving: {
		animationKeyframes: [...arrive, ...breathe],
		animationDuration: `${quick}ms, ${slow}ms`,
		animationDelay: `${quick}ms, ${quick * 2}ms`,
		animationIterationCount: "1, infinite",
		animationFillMode: "backwards, none",
	} as object,
});

export const Pulse = ({ style, ...rest }: ViewProps) => (
	<View {...rest} style={[style, prefersLessMotion() ? styles.still : styles.moving]} />
);
