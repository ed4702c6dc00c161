import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles, tokens, useFreeSpace } from "@/tessaline";

const SIDE = 320;
/** Leaves room for the texts below. */
const SHARE_OF_SCREEN = 0.4;

interface Props {
	/** Drawn on a grid of 320 × 320. */
	shapes: readonly Shape[];
	testID?: string;
}

/** The picture above a step's texts. */
export function POSPicture({ shapes, testID }: Props) {
	const styles = useStyles();
	const { width, height } = useFreeSpace();
	const side = Math.min(width - 2 * tokens["space-base"], height * SHARE_OF_SCREEN);
	return (
		<View testID={testID} style={styles.picture}>
			<Picture shapes={shapes} grid={[SIDE, SIDE]} width={side} height={side} />
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));
