/*
 * Shows a chip with the latest photo's thumbnail and a label, which fades in and out as `visible`
 * changes. The chip stays mounted while it is hidden, so that the fade out can be seen; meanwhile
 * it ignores touches and is hidden from screen readers.
 */
import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { Animated, Image, Platform } from "react-native";
import { buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "../messages";
import { zoomControlsContainerHeight } from "./ZoomControls";

interface EditImageButtonProps {
	visible: boolean;
	thumbnailUri?: string;
	onPress: () => void;
}

/** A button to draw on the latest photo. */
export function EditImageButton({ visible, thumbnailUri, onPress }: EditImageButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const label = formatMessage(messages.editImage);
	// Kept in a ref so that renders don't reset a running fade. It starts at 0, so a chip that is
	// visible from the start fades in too.
	const opacity = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		Animated.timing(opacity, {
			toValue: visible ? 1 : 0,
			duration: visible ? 300 : 200,
			useNativeDriver: Platform.OS !== "web",
		}).start();
	}, [visible, opacity]);
	// Must come after the hooks, which have to run in the same order on each render.
	if (!thumbnailUri) return null;
	return (
		<Animated.View
			aria-hidden={!visible}
			style={[styles.container, { opacity, pointerEvents: visible ? "auto" : "none" }]}
		>
			<PressableRow accessibilityLabel={label} onPress={onPress} style={styles.chip}>
				<Image source={{ uri: thumbnailUri }} style={styles.photo} />
				<Text emphasis="strong">{label}</Text>
				<Icon name="signature" color="heading" />
			</PressableRow>
		</Animated.View>
	);
}

/**
 * The chip floats one slim space above the zoom strip, whose height is computed from the same
 * tokens. If small were 8 and slim 4, the offset would be 60 + 4 = 64.
 */
const useStyles = buildThemedStyles((tokens) => ({
	container: {
		position: "absolute",
		alignSelf: "center",
		bottom:
			zoomControlsContainerHeight(tokens["space-small"], tokens["space-slim"]) +
			tokens["space-slim"],
	},
	chip: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		minHeight: 48,
		paddingHorizontal: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background--subtle"],
		...tokens["shadow-low"],
	},
	photo: { width: 32, height: 32, borderRadius: tokens["radius-small"] },
}));
