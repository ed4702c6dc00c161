import { lazy, Suspense, useState } from "react";
import { Pressable } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** Loads when it is first opened: the handle alone must not cost the first screen anything. */
const DevPanel = lazy(() => import("./DevPanel"));

/** For those who build the app: a handle at the edge that opens the development menu. */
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
