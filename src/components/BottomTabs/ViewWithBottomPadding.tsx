import { type PropsWithChildren, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { currentLayout } from "@/navigation/routes";
import { BottomTabVisibilityContext } from "./BottomTabVisibility";
import { useBottomTabsTotalHeight } from "./dimensions";

/** What the tab bar, or else the phone's own bar, covers of the schedule's screens. */
export function useHeightCoveredBelow(): number {
	const { isBottomTabVisible } = useContext(BottomTabVisibilityContext);
	const insets = useSafeAreaInsets();
	const bar = useBottomTabsTotalHeight();
	return currentLayout() === "classic" && isBottomTabVisible ? bar : insets.bottom;
}

/** For the schedule's screens: the classic layout's tab bar lies over them, the others have none there. */
export function ViewWithBottomPadding({ children }: PropsWithChildren) {
	const height = useHeightCoveredBelow();
	return (
		<View style={styles.fill}>
			<View style={styles.fill}>{children}</View>
			<View testID="bottomBuffer" style={{ height }} />
		</View>
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
