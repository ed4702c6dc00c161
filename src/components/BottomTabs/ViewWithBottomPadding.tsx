import { type PropsWithChildren, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { currentLayout } from "@/navigation/routes";
import { BottomTabVisibilityContext } from "./BottomTabVisibility";
import { useBottomTabsTotalHeight } from "./dimensions";

/** For the schedule's screens: the classic layout's tab bar lies over them, the others have none there. */
export function ViewWithBottomPadding({ children }: PropsWithChildren) {
	const { isBottomTabVisible } = useContext(BottomTabVisibilityContext);
	const insets = useSafeAreaInsets();
	const bar = useBottomTabsTotalHeight();
	const height = currentLayout() === "classic" && isBottomTabVisible ? bar : insets.bottom;
	return (
		<View style={styles.fill}>
			<View style={styles.fill}>{children}</View>
			<View testID="bottomBuffer" style={{ height }} />
		</View>
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
