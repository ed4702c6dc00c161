import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { Platform, Pressable, View } from "react-native";
import {
	BOTTOM_TABS_HEIGHT,
	SMALL_SCREEN_WIDTH,
	useBottomTabsTotalHeight,
} from "@/components/BottomTabs";
import {
	buildThemedStyles,
	getNameAndValueProps,
	Icon,
	Typography,
	tokens,
	useFreeSpace,
} from "@/tessaline";
import { AnimatedTabIndicator } from "./AnimatedTabIndicator";
import { BottomTabBadge } from "./BottomTabBadge";
import { messages } from "./messages";
import type { BottomTabItem } from "./types";

interface Props {
	tabs: readonly BottomTabItem[];
	/** -1 if the open screen belongs to none of the tabs. */
	currentIndex: number;
	onPress: (tab: BottomTabItem) => void;
	/** Replaces a tab's icon if it returns an element. */
	drawIcon?: (tab: BottomTabItem) => ReactNode;
	/** An addition to the tab's name for screen readers. */
	describe?: (tab: BottomTabItem) => string | undefined;
}

/** By default, browsers wait 50 ms to see whether the finger scrolls. */
const pressWithoutDelay = { delayPressIn: 0 };

/** The look shared by the tab bars of all layouts. */
export function TabBar({ tabs, currentIndex, ...tabProps }: Props) {
	const { formatMessage } = useIntl();
	const { width } = useFreeSpace();
	const height = useBottomTabsTotalHeight();
	const styles = useStyles();

	return (
		<View
			role="tablist"
			accessibilityLabel={formatMessage(messages.bottomTabA11yLabel)}
			importantForAccessibility="no"
			style={[styles.bar, { height }]}
		>
			<AnimatedTabIndicator currentTabIndex={currentIndex} tabWidth={width / tabs.length} />
			{tabs.map((tab, index) =>
				tab.isPlaceholder ? (
					<View key={tab.id} style={styles.tab} />
				) : (
					<Tab key={tab.id} {...tabProps} tab={tab} isOpen={index === currentIndex} />
				),
			)}
		</View>
	);
}

const useNoCount = () => undefined;

interface TabProps extends Omit<Props, "tabs" | "currentIndex"> {
	tab: BottomTabItem;
	isOpen: boolean;
}

function Tab({ tab, isOpen, onPress, drawIcon, describe }: TabProps) {
	const { width } = useFreeSpace();
	const styles = useStyles();
	const { useCount = useNoCount } = tab;
	const count = useCount();
	const countText = count ? String(count) : undefined;
	return (
		<Pressable
			{...pressWithoutDelay}
			// iOS would read the role "tab" as plain text.
			role={Platform.OS === "ios" ? "button" : "tab"}
			aria-selected={isOpen}
			{...getNameAndValueProps(tab.name, describe?.(tab) ?? countText)}
			testID={tab.id}
			style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
			onPress={() => {
				tab.recordAnalyticsEvent?.();
				onPress(tab);
			}}
		>
			<View style={styles.icon}>
				{drawIcon?.(tab) ?? <Icon name={tab.iconName} color="heading" />}
				{count ? <BottomTabBadge count={count} /> : null}
			</View>
			{width > SMALL_SCREEN_WIDTH ? (
				<View style={styles.label}>
					<Typography
						size="smallest"
						lineHeight="minuscule"
						fontWeight="semiBold"
						align="center"
						color="heading"
						maxLines="single"
						maxFontScaleSize={tokens["typography--fontSize-smaller"]}
						selectable={false}
					>
						{tab.name}
					</Typography>
				</View>
			) : null}
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		backgroundColor: tokens["color-surface--background--subtle"],
		...tokens["shadow-base"],
	},
	// All tabs have the same width, which the mark above the open one relies on.
	tab: {
		flex: 1,
		height: BOTTOM_TABS_HEIGHT,
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-smaller"],
	},
	pressed: { opacity: tokens["opacity-pressed"] },
	// One icon changes while a timer runs. A press that began on the old one would be lost.
	icon: { pointerEvents: "none" },
	// Lets a long word extend into the neighbours' free space.
	label: { marginHorizontal: -tokens["space-small"] },
}));
