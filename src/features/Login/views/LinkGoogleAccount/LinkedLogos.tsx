import { View } from "react-native";
import { GoogleLogo } from "@/components/GoogleLogo";
import { box, circle, Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles } from "@/tessaline";

/** The app's logo, a striped tile. */
const appLogo: Shape[] = [
	{ path: box(0, 0, 64, 64, 16), fill: "green" },
	{
		path: "M0 39.400L39.400 0H48A16 16 0 0 1 58.300 3.700L3.700 58.300A16 16 0 0 1 0 48z",
		fill: "green--lighter",
	},
	{
		path: "M60.300 5.700A16 16 0 0 1 64 16V24.600L24.600 64H16A16 16 0 0 1 5.700 60.300z",
		fill: "green--lighter",
	},
];

const dots: Shape[] = [6, 20, 34].map((x) => ({ path: circle(x, 6, 3), fill: "greyBlue--light" }));

/** Google's logo and the app's, joined by dots: two accounts that become one. */
export function LinkedLogos({ accessibilityLabel }: { accessibilityLabel: string }) {
	const styles = useStyles();
	return (
		<View
			accessible
			accessibilityRole="image"
			accessibilityLabel={accessibilityLabel}
			style={styles.row}
		>
			<View style={styles.googleLogo}>
				<GoogleLogo />
			</View>
			<Picture shapes={dots} grid={[40, 12]} width={40} height={12} />
			<Picture shapes={appLogo} grid={[64, 64]} width={64} height={64} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-slim"],
		paddingTop: tokens["space-base"],
	},
	googleLogo: {
		width: 64,
		height: 64,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: 16,
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		backgroundColor: tokens["color-white"],
	},
}));
