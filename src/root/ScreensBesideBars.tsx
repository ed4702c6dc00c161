import { type PropsWithChildren, useMemo } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useTessalineTheme, useWindowSides } from "@/tessaline";

/**
 * A phone held sideways has its notch, or an Android its three buttons, at the window's side: over amounts,
 * switches and the last tab.
 */
export function ScreensBesideBars({ children }: PropsWithChildren) {
	const { tokens } = useTessalineTheme();
	const { left, right } = useWindowSides();
	const insets = useSafeAreaInsets();
	const inside = useMemo(() => ({ ...insets, left: 0, right: 0 }), [insets]);
	return (
		<SafeAreaInsetsContext value={inside}>
			<View
				style={{
					flex: 1,
					paddingLeft: left,
					paddingRight: right,
					backgroundColor: tokens["color-surface"],
				}}
			>
				{children}
			</View>
		</SafeAreaInsetsContext>
	);
}
