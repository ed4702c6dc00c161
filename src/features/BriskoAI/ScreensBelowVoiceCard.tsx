import { type PropsWithChildren, useMemo } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useVoiceCardHeight } from "@/providers/BriskoAIView";
import { buildThemedStyles } from "@/tessaline";

/** While the assistant listens, its card covers the top of the window: the screens move down and stay usable. */
export function ScreensBelowVoiceCard({ children }: PropsWithChildren) {
	const styles = useStyles();
	const insets = useSafeAreaInsets();
	const cardHeight = useVoiceCardHeight();
	const remainingInsets = useMemo(
		() => (cardHeight ? { ...insets, top: 0 } : insets),
		[insets, cardHeight],
	);
	return (
		<SafeAreaInsetsContext value={remainingInsets}>
			<View style={[styles.screens, { paddingTop: cardHeight }]}>{children}</View>
		</SafeAreaInsetsContext>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screens: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
