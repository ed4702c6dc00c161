import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles, tokens, useFreeSpace } from "@/tessaline";

const GRID_SIZE = 320;
/** Leaves room for the texts below. */
const MAX_SHARE_OF_HEIGHT = 0.4;

interface Props {
	/** Drawn on a grid of 320 × 320. */
	shapes: readonly Shape[];
	testID?: string;
}

/** The picture above a step's texts. */
export function POSPicture({ shapes, testID }: Props) {
	const styles = useStyles();
	const { width, height } = useFreeSpace();
	const size = Math.min(width - 2 * tokens["space-base"], height * MAX_SHARE_OF_HEIGHT);
	return (
		<View testID={testID} style={styles.picture}>
			<Picture shapes={shapes} grid={[GRID_SIZE, GRID_SIZE]} width={size} height={size} />
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));
