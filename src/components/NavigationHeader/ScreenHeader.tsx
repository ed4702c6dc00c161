import { Header, HeaderShownContext } from "@react-navigation/elements";
import type { NativeStackHeaderProps } from "@react-navigation/native-stack";
import { useContext } from "react";
import { Platform } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SCHEDULE_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, Typography } from "@/tessaline";
import { HeaderBackArrow } from "./HeaderBackArrow";
import { useIsScrolled } from "./scrolledScreens";
import type { HeaderOptions } from "./useBuildHeaderOptions";

const HEIGHT = 56;

/** The header of every stack, drawn by us: the native one can't keep its title at the left on iOS. */
export function ScreenHeader({ back, ...props }: NativeStackHeaderProps) {
	const options: HeaderOptions = props.options;
	const styles = useStyles();
	const insets = useSafeAreaInsets();
	const isScrolled = useIsScrolled(props.route.key);
	const isBelowAnother = useContext(HeaderShownContext);
	const isOnSheet = Platform.OS === "ios" && options.presentation === "modal" && !!back;
	// What the phone writes at its upper edge lies on the header's own ground.
	const statusBarHeight = isBelowAnother || isOnSheet ? 0 : insets.top;

	// The schedule is a tab's first screen in one layout and lies above the tabs in another.
	const isAboveTabs = props.route.name === SCHEDULE_ROUTE && !!back;
	const own = options.headerLeft?.({ canGoBack: !!back });
	const left = own ?? (isAboveTabs ? <HeaderBackArrow /> : null);
	const { headerTitle } = options;
	const title = typeof headerTitle === "string" ? headerTitle : (options.title ?? "");
	return (
		<Header
			title={title}
			headerTitle={
				typeof headerTitle === "function"
					? () => headerTitle({ children: title })
					: () => <Title text={title} />
			}
			headerTitleAlign={options.headerTitleAlign ?? "left"}
			headerTitleContainerStyle={left ? styles.titleBesideButton : styles.titleAlone}
			headerLeft={() => left}
			headerRight={options.headerRight && (() => options.headerRight?.({ canGoBack: !!back }))}
			headerLeftContainerStyle={[left ? styles.side : undefined, options.headerLeftContainerStyle]}
			headerRightContainerStyle={[styles.side, options.headerRightContainerStyle]}
			headerStatusBarHeight={statusBarHeight}
			headerStyle={[
				styles.header,
				isScrolled && styles.scrolled,
				{ height: HEIGHT + statusBarHeight },
				options.headerStyle,
			]}
			headerShadowVisible={false}
		/>
	);
}

const Title = ({ text }: { text: string }) => (
	<Typography
		accessibilityRole="header"
		size="larger"
		fontWeight="bold"
		color="heading"
		maxLines="single"
		selectable={false}
	>
		{text}
	</Typography>
);

const useStyles = buildThemedStyles((tokens) => ({
	header: { backgroundColor: tokens["color-surface"] },
	scrolled: tokens["shadow-base"],
	side: { paddingHorizontal: tokens["space-smaller"] },
	titleBesideButton: { marginHorizontal: 0 },
	// Named like the header's own margin, which would win over any other in a browser.
	titleAlone: { marginHorizontal: tokens["space-base"] },
}));
