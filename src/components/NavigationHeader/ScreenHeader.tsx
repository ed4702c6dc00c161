import { HeaderShownContext } from "@react-navigation/elements";
import type { NativeStackHeaderProps } from "@react-navigation/native-stack";
import { useContext } from "react";
import { type TextInstance, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SCHEDULE_ROUTE } from "@/navigation/routes";
import { useVoiceCardHeight } from "@/providers/BriskoAIView";
import { buildThemedStyles, Typography, useStatusBarHeight } from "@/tessaline";
import { HeaderBackArrow } from "./HeaderBackArrow";
import { useIsScrolled } from "./scrolledScreens";
import { useIsHeaderOnSheet, useSheetSides } from "./sheetScreens";
import type { HeaderOptions } from "./useBuildHeaderOptions";

/** Without the status bar above it. */
export const HEADER_HEIGHT = 56;
/** Up to this size, two lines fit into the header. */
const TITLE_MAX_FONT_SIZE = 22;

/** The id of a screen's heading. */
export const headerIdOf = (routeKey: string) => `header-${routeKey}`;

const titleInstances = new Map<string, TextInstance>();

/** A screen's title, for a phone's screen reader. */
export const titleOf = (routeKey: string): TextInstance | undefined => titleInstances.get(routeKey);

/** The header of every stack. On iOS, the native one can't keep its title on the left. */
export function ScreenHeader({ back, ...props }: NativeStackHeaderProps) {
	const options: HeaderOptions = props.options;
	const canGoBack = Boolean(back);
	const styles = useStyles();
	const insets = useSafeAreaInsets();
	const isScrolled = useIsScrolled(props.route.key);
	const isBelowAnotherHeader = useContext(HeaderShownContext);
	const isOnSheet = useIsHeaderOnSheet(props.navigation, props.route.key);
	const sheetSides = useSheetSides(isOnSheet);
	const sides = sheetSides ?? { paddingLeft: insets.left, paddingRight: insets.right };
	// A sheet starts below the window's edge, and doesn't move down for the assistant's card by itself.
	const cardHeight = useVoiceCardHeight();
	const statusBarHeight = useStatusBarHeight();
	const coveredHeight = isOnSheet ? Math.max(cardHeight - statusBarHeight, 0) : insets.top;
	// The header's background reaches behind the phone's status bar.
	const paddingTop = isBelowAnotherHeader ? 0 : coveredHeight;

	// In one layout, the schedule is the first screen of a tab; in another, it covers the tabs.
	const isAboveTabs = props.route.name === SCHEDULE_ROUTE && canGoBack;
	const defaultLeftButton = isAboveTabs ? <HeaderBackArrow /> : null;
	const leftButton = options.headerLeft?.({ canGoBack }) ?? defaultLeftButton;
	const { headerTitle } = options;
	const title = typeof headerTitle === "string" ? headerTitle : (options.title ?? "");
	const hasTitleComponent = typeof headerTitle === "function";
	const hasTitle = hasTitleComponent || title !== "";
	const titleText = title ? <Title text={title} routeKey={props.route.key} /> : null;
	const isCentred = options.headerTitleAlign === "center";
	return (
		<View
			nativeID={headerIdOf(props.route.key)}
			style={[
				styles.header,
				isScrolled && styles.scrolled,
				options.headerStyle,
				{ height: HEADER_HEIGHT + paddingTop, paddingTop, ...sides },
			]}
		>
			<View
				style={[
					styles.buttons,
					isCentred && styles.equalWidth,
					leftButton ? styles.sidePadding : undefined,
					!hasTitle && styles.shrinkable,
					options.headerLeftContainerStyle,
				]}
			>
				{leftButton}
			</View>
			<View style={[styles.title, leftButton ? styles.titleBesideButton : styles.titleAlone]}>
				{hasTitleComponent ? headerTitle({ children: title }) : titleText}
			</View>
			<View
				style={[
					styles.buttons,
					styles.rightButtons,
					isCentred && styles.equalWidth,
					styles.sidePadding,
					options.headerRightContainerStyle,
				]}
			>
				{options.headerRight?.({ canGoBack })}
			</View>
		</View>
	);
}

const Title = ({ text, routeKey }: { text: string; routeKey: string }) => (
	<Typography
		ref={(title) => {
			if (title) titleInstances.set(routeKey, title);
			else titleInstances.delete(routeKey);
		}}
		accessibilityRole="header"
		size="larger"
		lineHeight="base"
		fontWeight="bold"
		color="heading"
		maxLines="small"
		maxFontScaleSize={TITLE_MAX_FONT_SIZE}
		selectable={false}
	>
		{text}
	</Typography>
);

const useStyles = buildThemedStyles((tokens) => ({
	header: { flexDirection: "row", backgroundColor: tokens["color-surface"] },
	scrolled: tokens["shadow-base"],
	buttons: { flexDirection: "row", alignItems: "center" },
	rightButtons: { flexGrow: 1, justifyContent: "flex-end" },
	// Both sides have the same width, so that the content between them is centred.
	equalWidth: { flexGrow: 1, flexBasis: 0 },
	// A text instead of the arrow leaves room for the buttons on the right.
	shrinkable: { flexShrink: 1 },
	sidePadding: { paddingHorizontal: tokens["space-smaller"] },
	title: { flexShrink: 1, justifyContent: "center" },
	titleBesideButton: { marginLeft: 4 },
	titleAlone: { marginHorizontal: tokens["space-base"] },
}));
