// First, since in browsers the tab bar needs the animated list that this adds.
import "./animatedList";
import { HeaderHeightContext } from "@react-navigation/elements";
import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import { useNavigation, useRoute } from "@react-navigation/native";
import { type ComponentProps, useContext, useMemo } from "react";
import { View } from "react-native";
import { buildThemedStyles, ScrolledContext, useFreeSpace, useTessalineTheme } from "@/tessaline";
import { TabBar } from "./TabBar";
import { type TabBarAppearance, tabBarOptions } from "./tabBarOptions";
import { InScrollViewContext, TabContextProvider, tabViewHeight, useTabState } from "./tabHeight";

const { Navigator, Screen } = createMaterialTopTabNavigator();

type NavigatorProps = Omit<
	ComponentProps<typeof Navigator>,
	"screenOptions" | "backBehavior" | "tabBar" | "id"
>;

interface TabProps extends NavigatorProps, TabBarAppearance {
	setTabIndex?: (index: number) => void;
	/** Renders a page only when it is first opened. */
	lazy?: boolean;
	/** The screen scrolls as a whole; otherwise, each page scrolls by itself. */
	isInScrollView?: boolean;
}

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
	const {
		accent,
		translateY,
		sticky,
		setTabIndex,
		lazy = true,
		isInScrollView,
		...navigator
	} = props;
	const { tokens } = useTessalineTheme();
	const screenOptions = useMemo(
		() => ({ ...tabBarOptions(tokens, { accent, translateY, sticky }), lazy }),
		[tokens, accent, translateY, sticky, lazy],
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
