import type { ReactNode } from "react";
import { View } from "react-native";
import { PressableRow } from "../PressableRow";
import { useStyles } from "./styles";

interface InternalCardHeaderProps {
	onPress?: () => void;
	children?: ReactNode;
	testID?: string;
	/** Whether there is content below the header. */
	collapsable?: boolean;
}

export function InternalCardHeader({
	onPress,
	children,
	testID,
	collapsable,
}: InternalCardHeaderProps) {
	const styles = useStyles();
	const style = [
		styles.header,
		collapsable ? onPress && styles.pressableHeader : styles.headerAlone,
	];
	return onPress ? (
		<PressableRow onPress={onPress} testID={testID} style={style}>
			{children}
		</PressableRow>
	) : (
		<View testID={testID} style={style}>
			{children}
		</View>
	);
}
