import { useEffect } from "react";
import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles } from "@/tessaline";
import { imageHeight, imageWidth } from "./imageSize";
import { tear } from "./pictures/tear";

const TEAR_HEIGHT = 24;

interface Props {
	picture: readonly Shape[];
	/** Called once, when it comes into view. */
	onView: () => void;
}

/** A slide's picture, on a dark ground with a torn edge. */
export function SlideContent({ picture, onView }: Props) {
	const styles = useStyles();
	// biome-ignore lint/correctness/useExhaustiveDependencies: each slide has a content of its own
	useEffect(() => onView(), []);
	return (
		<View style={styles.ground}>
			<Picture shapes={picture} grid={[320, 240]} width={imageWidth} height={imageHeight()} />
			<View style={styles.tear}>
				<Picture shapes={tear} grid={[320, 24]} width={imageWidth} height={TEAR_HEIGHT} stretched />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	ground: {
		flexGrow: 1,
		width: "100%",
		alignItems: "center",
		justifyContent: "flex-end",
		backgroundColor: tokens["color-surface--reverse"],
	},
	tear: { position: "absolute", bottom: -1 },
}));
