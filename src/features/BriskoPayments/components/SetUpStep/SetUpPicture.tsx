import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles } from "@/tessaline";

/** All drawings of the set-up have this grid. */
const GRID = [320, 200] as const;

interface Props {
	shapes: readonly Shape[];
	width?: number;
	accessibilityLabel?: string;
}

export function SetUpPicture({ shapes, width = 320, accessibilityLabel }: Props) {
	const styles = useStyles();
	return (
		<View style={styles.picture}>
			<Picture
				shapes={shapes}
				grid={GRID}
				width={width}
				height={(width * GRID[1]) / GRID[0]}
				accessibilityLabel={accessibilityLabel}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));
