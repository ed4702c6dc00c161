import { type PropsWithChildren, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { currentLayout } from "@/navigation/routes";
import { BottomTabVisibilityContext } from "./BottomTabVisibility";
import { useBottomTabsTotalHeight } from "./dimensions";

/** The height that the tab bar, or else the phone's own bar, covers on the schedule's screens. */
export function useBottomBarHeight(): number {
	const { isBottomTabVisible } = useContext(BottomTabVisibilityContext);
	const insets = useSafeAreaInsets();
	const tabBarHeight = useBottomTabsTotalHeight();
	return currentLayout() === "classic" && isBottomTabVisible ? tabBarHeight : insets.bottom;
}

/** For the schedule's screens: only in the classic layout, a tab bar covers them. */
export function ViewWithBottomPadding({ children }: PropsWithChildren) {
	const height = useBottomBarHeight();
	return (
		<View style={styles.fill}>
			<View style={styles.fill}>{children}</View>
			<View testID="bottomBuffer" style={{ height }} />
		</View>
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
