import { View } from "react-native";
import { useFade } from "@/components/Gradient";
import { buildThemedStyles } from "@/tessaline";

const FADE_HEIGHT_PX = 72;

/**
 * The map fades out behind the panels, whose texts need a white background. Only a strip fades: a browser would
 * repaint a larger one in every frame of a swipe.
 */
export function MapFade({ to }: { to: "top" | "bottom" }) {
	const styles = useStyles();
	const fadeStyle = useFade(to);
	return <View style={[styles.fade, styles[to], fadeStyle]} />;
}

const useStyles = buildThemedStyles(() => ({
	fade: { position: "absolute", left: 0, right: 0, height: FADE_HEIGHT_PX, pointerEvents: "none" },
	bottom: { bottom: -FADE_HEIGHT_PX },
	top: { top: -FADE_HEIGHT_PX },
}));
