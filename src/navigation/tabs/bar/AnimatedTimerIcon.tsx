/*
 * Draws a small clock from plain views and lets the spinning view turn it. The hand is a child of
 * the round face, so both turn together around the face's centre.
 */
import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { SpinningView } from "./SpinningView";

/** A clock with a turning hand, shown while a timer is running. */
export function AnimatedTimerIcon({ customColor }: { customColor: string }) {
	const styles = useStyles();
	return (
		<View style={styles.box}>
			<SpinningView style={[styles.face, { borderColor: customColor }]}>
				<View style={[styles.hand, { backgroundColor: customColor }]} />
			</SpinningView>
		</View>
	);
}

/**
 * The face is 20 wide in a box of 24, which leaves 2 on each side. The hand starts 2 below the
 * face's inner edge and is 6 long, so it ends 8 below that edge.
 */
const useStyles = buildThemedStyles((tokens) => ({
	box: { width: 24, height: 24, alignItems: "center", justifyContent: "center" },
	face: {
		width: 20,
		height: 20,
		borderWidth: tokens["border-thick"],
		borderRadius: tokens["radius-circle"],
		alignItems: "center",
	},
	hand: {
		width: tokens["border-thick"],
		height: 6,
		marginTop: 2,
		borderBottomLeftRadius: tokens["radius-circle"],
		borderBottomRightRadius: tokens["radius-circle"],
	},
}));
