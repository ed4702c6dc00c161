import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles, useOnMount } from "@/tessaline";
import { imageHeight, imageWidth } from "./imageSize";
import { tornEdge } from "./pictures/tornEdge";

const TORN_EDGE_HEIGHT_PX = 24;

interface Props {
	picture: readonly Shape[];
	/** Called once, when the slide opens. */
	onView: () => void;
}

/** A slide's picture, on a dark background with a torn lower edge. */
export function SlideContent({ picture, onView }: Props) {
	const styles = useStyles();
	useOnMount(onView);
	return (
		<View style={styles.background}>
			<Picture shapes={picture} grid={[320, 240]} width={imageWidth} height={imageHeight()} />
			<View style={styles.tornEdge}>
				<Picture
					shapes={tornEdge}
					grid={[320, 24]}
					width={imageWidth}
					height={TORN_EDGE_HEIGHT_PX}
					stretched
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	background: {
		flexGrow: 1,
		width: "100%",
		alignItems: "center",
		justifyContent: "flex-end",
		backgroundColor: tokens["color-surface--reverse"],
	},
	// One pixel lower: rounding could otherwise leave a dark line below the edge.
	tornEdge: { position: "absolute", bottom: -1 },
}));
