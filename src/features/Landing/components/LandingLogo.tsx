import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles, Typography } from "@/tessaline";

/** In px; the symbol is drawn on a grid of the same size. */
const SYMBOL_SIZE = 52;
const mownLawn: Shape[] = [
	{ path: "M0 0h52v52h-52z", fill: "#12A35A" },
	{ path: "M0 26L26 0H49L0 49zM26 52L52 26V52z", fill: "#5FE39A" },
];

export function LandingLogo() {
	const styles = useStyles();
	return (
		<View accessible accessibilityRole="image" accessibilityLabel="Brisko" style={styles.logo}>
			<View style={styles.symbol}>
				<Picture
					shapes={mownLawn}
					grid={[SYMBOL_SIZE, SYMBOL_SIZE]}
					width={SYMBOL_SIZE}
					height={SYMBOL_SIZE}
				/>
			</View>
			<Typography
				fontFamily="display"
				fontWeight="extraBold"
				color="white"
				allowFontScaling={false}
				hideFromScreenReader
				selectable={false}
				UNSAFE_style={{ textStyle: { fontSize: 49, lineHeight: 56, letterSpacing: -1.2 } }}
			>
				Brisko
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	logo: { flexDirection: "row", alignItems: "center", gap: tokens["space-base"] },
	symbol: { width: SYMBOL_SIZE, height: SYMBOL_SIZE, borderRadius: 12, overflow: "hidden" },
}));
