import { View } from "react-native";
import { buildThemedStyles, Typography } from "@/tessaline";

/** For light headers. */
export const LogoHeaderDark = () => <Logo color="heading" />;
/** For dark headers. */
export const LogoHeaderLight = () => <Logo color="white" />;

function Logo({ color }: { color: "heading" | "white" }) {
	const styles = useStyles();
	return (
		<View accessible accessibilityRole="image" accessibilityLabel="Brisko" style={styles.logo}>
			<View style={styles.tile}>
				<View style={styles.stripe} />
				<View style={styles.stripe} />
			</View>
			<Typography
				fontFamily="display"
				fontWeight="extraBold"
				size="largest"
				color={color}
				allowFontScaling={false}
				hideFromScreenReader
			>
				Brisko
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	logo: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	tile: {
		width: 24,
		height: 24,
		borderRadius: 6,
		overflow: "hidden",
		backgroundColor: tokens["color-green"],
		justifyContent: "space-evenly",
	},
	stripe: {
		width: 48,
		height: 6,
		marginLeft: -12,
		backgroundColor: tokens["color-green--lighter"],
		transform: [{ rotate: "-45deg" }],
	},
}));
