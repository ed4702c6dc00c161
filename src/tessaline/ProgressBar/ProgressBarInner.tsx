import { type StyleProp, View, type ViewStyle } from "react-native";
import { useStyles } from "./styles";

interface ProgressBarInnerProps {
	/** In percent. */
	width: number;
	color?: string;
	style?: StyleProp<ViewStyle>;
	testID?: string;
}

export function ProgressBarInner({ width, color, style, testID }: ProgressBarInnerProps) {
	const styles = useStyles();
	return (
		<View
			testID={testID}
			style={[
				styles.inner,
				color !== undefined && { backgroundColor: color },
				{ width: `${width}%` },
				style,
			]}
		/>
	);
}
