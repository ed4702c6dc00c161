// First, since in browsers the tab bar needs the animated list that this adds.
import "./animatedList";
import { HeaderHeightContext } from "@react-navigation/elements";
import {
	createMaterialTopTabNavigator,
	type MaterialTopTabNavigationOptions,
} from "@react-navigation/material-top-tabs";
import { useNavigation, useRoute } from "@react-navigation/native";
import { type ComponentProps, useContext, useMemo } from "react";
import { type Animated, View } from "react-native";
import {
	buildThemedStyles,
	ScrolledContext,
	type TokenName,
	type Tokens,
	Typography,
	useFreeSpace,
	useTessalineTheme,
} from "@/tessaline";
import { TabBar } from "./TabBar";
import { InScrollViewContext, TabContextProvider, tabViewHeight, useTabState } from "./tabHeight";

const { Navigator, Screen } = createMaterialTopTabNavigator();

type NavigatorProps = Omit<
	ComponentProps<typeof Navigator>,
	"screenOptions" | "backBehavior" | "tabBar" | "id"
>;

interface TabProps extends NavigatorProps {
	/** The colour of the record type, for the mark below the open tab. */
	accent?: Extract<TokenName, `color-${string}`>;
	/** The vertical position of the tab bar. */
	translateY?: Animated.Value | Animated.AnimatedInterpolation<number>;
	setTabIndex?: (index: number) => void;
	/** Renders a page only when it is first opened. */
	lazy?: boolean;
	/** The bar stays in place while the content scrolls below it. */
	sticky?: boolean;
	/** The screen scrolls as a whole; otherwise, each page scrolls by itself. */
	isInScrollView?: boolean;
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

type TabBarStyle = Pick<TabProps, "accent" | "translateY" | "lazy" | "sticky">;

const barOptions = (
	tokens: Tokens,
	{ accent = "color-border--section", translateY, lazy = true, sticky = false }: TabBarStyle,
): MaterialTopTabNavigationOptions => {
	// The touch area of each name includes half of the gaps beside it.
	const halfGap = tokens["space-larger"] / 2;
	return {
		lazy,
		tabBarLabel: renderTabLabel,
		tabBarScrollEnabled: true,
		tabBarPressColor: tokens["color-surface--hover"],
		tabBarItemStyle: {
			width: "auto",
			height: 44,
			minHeight: 44,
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
};

/** The tab bar is between the pages and the screen's header, so the header ignores their scrolling. */
const ignoreScrolled = () => undefined;

/** The tabs of a record's screen, each a `Tab.Screen` with a `TabScreenContainer` inside. */
export function Tab(props: TabProps) {
	const styles = useStyles();
	return (
		<View style={styles.tabs}>
			<TabContextProvider>
				<ScrolledContext value={ignoreScrolled}>
					<InScrollViewContext value={props.isInScrollView ?? false}>
						{props.isInScrollView ? <TabsInScrollView {...props} /> : <Tabs {...props} />}
					</InScrollViewContext>
				</ScrolledContext>
			</TabContextProvider>
		</View>
	);
}
Tab.Screen = Screen;

function TabsInScrollView(props: TabProps) {
	const { height: windowHeight } = useFreeSpace();
	const headerHeight = useContext(HeaderHeightContext) ?? 0;
	const contentHeight = useTabState();
	const height = tabViewHeight({ contentHeight, headerHeight, windowHeight });
	return (
		<View style={{ height }}>
			<Tabs {...props} />
		</View>
	);
}

function Tabs(props: TabProps) {
	const { accent, translateY, setTabIndex, lazy, sticky, isInScrollView, ...navigator } = props;
	const { tokens } = useTessalineTheme();
	const screenOptions = useMemo(
		() => barOptions(tokens, { accent, translateY, lazy, sticky }),
		[tokens, accent, translateY, lazy, sticky],
	);
	const navigation = useNavigation();
	const params = useRoute().params as { screen?: string } | undefined;
	const onTabChange = (index: number, name: string) => {
		setTabIndex?.(index);
		// Otherwise the navigator would return to the tab in `screen` whenever any parameter changes.
		if (params?.screen && params.screen !== name) navigation.setParams({ screen: name } as never);
	};
	return (
		<Navigator
			{...navigator}
			screenOptions={screenOptions}
			backBehavior="none"
			tabBar={(bar) => <TabBar {...bar} onTabChange={onTabChange} />}
		/>
	);
}

const useStyles = buildThemedStyles(() => ({ tabs: { flex: 1 } }));
