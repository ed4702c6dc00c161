import { lazy, Suspense, useState } from "react";
import { Pressable } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** Loaded when first opened, so that the handle doesn't slow down the first screen. */
const DevPanel = lazy(() => import("./DevPanel"));

/** The handle at the screen's edge that opens the development menu. */
export default function DevMenu() {
	const styles = useStyles();
	const [isOpen, setIsOpen] = useState(false);
	if (isOpen) {
		return (
			<Suspense>
				<DevPanel onClose={() => setIsOpen(false)} />
			</Suspense>
		);
	}
	return (
		<Pressable
			accessibilityRole="button"
			accessibilityLabel="Development menu"
			style={styles.handle}
			onPress={() => setIsOpen(true)}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	handle: {
		position: "absolute",
		top: "40%",
		right: 0,
		width: 12,
		height: 44,
		borderTopLeftRadius: tokens["radius-small"],
		borderBottomLeftRadius: tokens["radius-small"],
		backgroundColor: tokens["color-greyBlue--light"],
		opacity: 0.5,
	},
}));
