import { HeaderShownContext } from "@react-navigation/elements";
import type { NativeStackHeaderProps } from "@react-navigation/native-stack";
import { useContext } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SCHEDULE_ROUTE } from "@/navigation/routes";
import { useVoiceCardHeight } from "@/providers/BriskoAIView";
import { buildThemedStyles, Typography, useWindowTop } from "@/tessaline";
import { HeaderBackArrow } from "./HeaderBackArrow";
import { useIsScrolled } from "./scrolledScreens";
import { useIsHeaderOnSheet, useSheetSides } from "./sheetScreens";
import type { HeaderOptions } from "./useBuildHeaderOptions";

const HEIGHT = 56;
/** Two lines of this size still fit into the header. */
const TITLE_MAX_SIZE = 22;

/** Where a screen's heading is found. */
export const headerIdOf = (screen: string) => `header-${screen}`;

/** The header of every stack, drawn by us: the native one can't keep its title at the left on iOS. */
export function ScreenHeader({ back, ...props }: NativeStackHeaderProps) {
	const options: HeaderOptions = props.options;
	const styles = useStyles();
	const insets = useSafeAreaInsets();
	const isScrolled = useIsScrolled(props.route.key);
	const isBelowAnother = useContext(HeaderShownContext);
	const isOnSheet = useIsHeaderOnSheet(props.navigation, props.route.key);
	const sides = useSheetSides(isOnSheet);
	// A sheet isn't among the screens that make room for the assistant's card, and begins below the edge.
	const cardHeight = useVoiceCardHeight() - useWindowTop();
	const room = isOnSheet ? Math.max(cardHeight, 0) : insets.top;
	// What the phone writes at its upper edge lies on the header's own ground.
	const above = isBelowAnother ? 0 : room;

	// The schedule is a tab's first screen in one layout and lies above the tabs in another.
	const isAboveTabs = props.route.name === SCHEDULE_ROUTE && !!back;
	const own = options.headerLeft?.({ canGoBack: !!back });
	const left = own ?? (isAboveTabs ? <HeaderBackArrow /> : null);
	const { headerTitle } = options;
	const title = typeof headerTitle === "string" ? headerTitle : (options.title ?? "");
	const isCentred = options.headerTitleAlign === "center";
	return (
		<View
			nativeID={headerIdOf(props.route.key)}
			style={[
				styles.header,
				isScrolled && styles.scrolled,
				options.headerStyle,
				{
					height: HEIGHT + above,
					paddingTop: above,
					paddingLeft: insets.left,
					paddingRight: insets.right,
					...sides,
				},
			]}
		>
			<View
				style={[
					styles.buttons,
					isCentred && styles.half,
					left ? styles.side : undefined,
					title || typeof headerTitle === "function" ? undefined : styles.alone,
					options.headerLeftContainerStyle,
				]}
			>
				{left}
			</View>
			<View style={[styles.title, left ? styles.titleBesideButton : styles.titleAlone]}>
				{typeof headerTitle === "function" ? (
					headerTitle({ children: title })
				) : title ? (
					<Title text={title} />
				) : null}
			</View>
			<View
				style={[
					styles.buttons,
					styles.right,
					isCentred && styles.half,
					styles.side,
					options.headerRightContainerStyle,
				]}
			>
				{options.headerRight?.({ canGoBack: !!back })}
			</View>
		</View>
	);
}

const Title = ({ text }: { text: string }) => (
	<Typography
		accessibilityRole="header"
		size="larger"
		lineHeight="base"
		fontWeight="bold"
		color="heading"
		maxLines="small"
		maxFontScaleSize={TITLE_MAX_SIZE}
		selectable={false}
	>
		{text}
	</Typography>
);

const useStyles = buildThemedStyles((tokens) => ({
	header: { flexDirection: "row", backgroundColor: tokens["color-surface"] },
	scrolled: tokens["shadow-base"],
	buttons: { flexDirection: "row", alignItems: "center" },
	right: { flexGrow: 1, justifyContent: "flex-end" },
	// Both sides as wide as each other, so that what is between them stands in the middle.
	half: { flexGrow: 1, flexBasis: 0 },
	// A text in place of the arrow makes room for the buttons at the right.
	alone: { flexShrink: 1 },
	side: { paddingHorizontal: tokens["space-smaller"] },
	title: { flexShrink: 1, justifyContent: "center" },
	titleBesideButton: { marginLeft: 4 },
	titleAlone: { marginHorizontal: tokens["space-base"] },
}));
