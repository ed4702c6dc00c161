import type { MaterialTopTabNavigationOptions } from "@react-navigation/material-top-tabs";
import type { Animated } from "react-native";
import { type TokenName, type Tokens, Typography } from "@/tessaline";

const TAB_HEIGHT_PX = 44;

export interface TabBarAppearance {
	/** The colour of the record type, for the mark below the open tab. */
	accent?: Extract<TokenName, `color-${string}`>;
	/** The vertical position of the tab bar. */
	translateY?: Animated.Value | Animated.AnimatedInterpolation<number>;
	/** The bar stays in place while the content scrolls below it. */
	sticky?: boolean;
}

/** The names ignore the phone's text size, since they must fit side by side. */
const renderTabLabel: MaterialTopTabNavigationOptions["tabBarLabel"] = ({ focused, children }) => (
	<Typography
		fontWeight="bold"
		lineHeight="large"
		transform="capitalize"
		color={focused ? "heading" : "subdued"}
		allowFontScaling={false}
		selectable={false}
	>
		{children}
	</Typography>
);

export function tabBarOptions(
	tokens: Tokens,
	{ accent = "color-border--section", translateY, sticky = false }: TabBarAppearance,
): MaterialTopTabNavigationOptions {
	// The touch area of each name includes half of the gaps beside it.
	const halfGap = tokens["space-larger"] / 2;
	return {
		tabBarLabel: renderTabLabel,
		tabBarScrollEnabled: true,
		tabBarPressColor: tokens["color-surface--hover"],
		tabBarItemStyle: {
			width: "auto",
			height: TAB_HEIGHT_PX,
			minHeight: TAB_HEIGHT_PX,
			padding: 0,
			paddingHorizontal: halfGap,
		},
		tabBarContentContainerStyle: {
			paddingHorizontal: tokens["space-base"] - halfGap,
			paddingTop: tokens["space-smaller"],
		},
		tabBarIndicatorStyle: {
			height: tokens["space-smaller"],
			marginHorizontal: halfGap,
			borderTopLeftRadius: tokens["space-smallest"],
			borderTopRightRadius: tokens["space-smallest"],
			backgroundColor: tokens[accent],
		},
		tabBarStyle: {
			backgroundColor: tokens["color-surface"],
			borderBottomWidth: tokens["border-base"],
			borderBottomColor: tokens["color-border"],
			elevation: 0,
			boxShadow: "none",
			...(sticky && tokens["shadow-base"]),
			...(translateY && { transform: [{ translateY }] }),
		},
		sceneStyle: { backgroundColor: tokens["color-surface--background"] },
	};
}
