import { type PropsWithChildren, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useGlobalBannerContext } from "@/providers/GlobalBanner";

/** Banner and header both leave room for the phone's notch: while a banner does, no screen needs to. */
export function ScreensBelowBanner({ children }: PropsWithChildren) {
	const insets = useSafeAreaInsets();
	const { isGlobalBannerVisible } = useGlobalBannerContext();
	const left = useMemo(
		() => (isGlobalBannerVisible ? { ...insets, top: 0 } : insets),
		[insets, isGlobalBannerVisible],
	);
	return (
		<SafeAreaInsetsContext value={left}>
			<View style={styles.screens}>{children}</View>
		</SafeAreaInsetsContext>
	);
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
