import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	BOTTOM_TABS_ANIMATION_DURATION,
	BOTTOM_TABS_HIDDEN_POSITION,
	useIsBottomTabsHidden,
	useSetBottomTabsAnimation,
} from "@/components/BottomTabs";
import { Slide } from "@/components/Slide";

interface Props {
	/** Lies above the screen instead of taking space from it. */
	isFloating: boolean;
}

/** Slides the tab bar out of view while a screen needs the space, without re-rendering the bar. */
export function HidingBar({ isFloating, children }: PropsWithChildren<Props>) {
	const isHidden = useIsBottomTabsHidden();
	const setAnimation = useSetBottomTabsAnimation();
	const { bottom } = useSafeAreaInsets();
	return (
		<Slide
			y={isHidden ? BOTTOM_TABS_HIDDEN_POSITION + bottom : 0}
			duration={BOTTOM_TABS_ANIMATION_DURATION}
			style={isFloating && styles.floating}
			onLayout={({ nativeEvent: { layout } }) =>
				setAnimation((state) => ({ ...state, navHeight: layout.height }))
			}
		>
			{children}
		</Slide>
	);
}

const styles = StyleSheet.create({
	floating: { position: "absolute", right: 0, bottom: 0, left: 0, zIndex: 1 },
});
