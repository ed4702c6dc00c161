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
	if (!onPress) {
		return (
			<View testID={testID} style={[styles.header, !collapsable && styles.headerAlone]}>
				{children}
			</View>
		);
	}
	return (
		<PressableRow
			onPress={onPress}
			testID={testID}
			style={[styles.header, collapsable ? styles.pressableHeader : styles.headerAlone]}
		>
			{children}
		</PressableRow>
	);
}
