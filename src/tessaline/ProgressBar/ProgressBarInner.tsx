import { type StyleProp, View, type ViewStyle } from "react-native";
import { useStyles } from "./styles";

interface ProgressBarInnerProps {
	/** In percent. */
	width: number;
	color?: string;
	style?: StyleProp<ViewStyle>;
	testID?: string;
}

export const ProgressBarInner = ({ width, color, style, testID }: ProgressBarInnerProps) => (
	<View
		testID={testID}
		style={[
			useStyles().inner,
			color !== undefined && { backgroundColor: color },
			{ width: `${width}%` },
			style,
		]}
	/>
);
