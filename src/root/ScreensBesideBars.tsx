import { type PropsWithChildren, useMemo } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useSideInsets, useTessalineTheme } from "@/tessaline";

/**
 * Keeps screens clear of the notch or Android's buttons, which are at the side in landscape orientation. They would
 * cover amounts, switches and the last tab.
 */
export function ScreensBesideBars({ children }: PropsWithChildren) {
	const { tokens } = useTessalineTheme();
	const { left, right } = useSideInsets();
	const insets = useSafeAreaInsets();
	const screenInsets = useMemo(() => ({ ...insets, left: 0, right: 0 }), [insets]);
	return (
		<SafeAreaInsetsContext value={screenInsets}>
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
