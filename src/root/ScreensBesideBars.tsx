import { type PropsWithChildren, useMemo } from "react";
import { Platform, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

/** Before Android 15 the window's width is what its bars leave free, and screens measure themselves by it. */
const isBesideBars = Platform.OS === "android" && Number(Platform.Version) < 35;

/** An Android held sideways lays its three buttons over the app's side: over amounts, switches and the last tab. */
export function ScreensBesideBars({ children }: PropsWithChildren) {
	const insets = useSafeAreaInsets();
	const inside = useMemo(() => ({ ...insets, left: 0, right: 0 }), [insets]);
	if (!isBesideBars) return children;
	return (
		<SafeAreaInsetsContext value={inside}>
			<View style={{ flex: 1, paddingLeft: insets.left, paddingRight: insets.right }}>
				{children}
			</View>
		</SafeAreaInsetsContext>
	);
}
