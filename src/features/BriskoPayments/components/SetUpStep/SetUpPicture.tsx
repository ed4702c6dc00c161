import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles } from "@/tessaline";

/** All drawings of the set-up have this grid. */
const GRID_WIDTH = 320;
const GRID_HEIGHT = 200;

interface Props {
	shapes: readonly Shape[];
	width?: number;
	accessibilityLabel?: string;
}

export function SetUpPicture({ shapes, width = GRID_WIDTH, accessibilityLabel }: Props) {
	const styles = useStyles();
	return (
		<View style={styles.picture}>
			<Picture
				shapes={shapes}
				grid={[GRID_WIDTH, GRID_HEIGHT]}
				width={width}
				height={(width * GRID_HEIGHT) / GRID_WIDTH}
				accessibilityLabel={accessibilityLabel}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));
