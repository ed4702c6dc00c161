import { type PropsWithChildren, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useGlobalBannerContext } from "@/providers/GlobalBanner";

/** Banner and headers both pad for the notch: below a visible banner, screens don't need to. */
export function ScreensBelowBanner({ children }: PropsWithChildren) {
	const insets = useSafeAreaInsets();
	const { isGlobalBannerVisible } = useGlobalBannerContext();
	const screenInsets = useMemo(
		() => (isGlobalBannerVisible ? { ...insets, top: 0 } : insets),
		[insets, isGlobalBannerVisible],
	);
	return (
		<SafeAreaInsetsContext value={screenInsets}>
			<View style={styles.screens}>{children}</View>
		</SafeAreaInsetsContext>
	);
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
