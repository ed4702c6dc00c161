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
	Icon,
	nameWithValue,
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
	/** -1 when the open screen belongs to none of them. */
	currentIndex: number;
	onPress: (tab: BottomTabItem) => void;
	/** In place of a tab's icon, where it gives something. */
	drawIcon?: (tab: BottomTabItem) => ReactNode;
	/** What a screen reader adds to the tab's name. */
	describe?: (tab: BottomTabItem) => string | undefined;
}

/** Browsers would wait for 50 ms, to see whether the finger scrolls. */
const atOnce = { delayPressIn: 0 };

/** What the bars of all layouts look like. */
export function TabBar({ tabs, currentIndex, ...rest }: Props) {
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
				tab.isPlaceOnly ? (
					<View key={tab.id} style={styles.tab} />
				) : (
					<Tab key={tab.id} {...rest} tab={tab} isOpen={index === currentIndex} />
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
	return (
		<Pressable
			{...atOnce}
			// To iPhones a "tab" would be mere text.
			role={Platform.OS === "ios" ? "button" : "tab"}
			aria-selected={isOpen}
			{...nameWithValue(tab.name, describe?.(tab) ?? (count ? String(count) : undefined))}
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
	// All equally wide, as the mark above the open one takes them to be.
	tab: {
		flex: 1,
		height: BOTTOM_TABS_HEIGHT,
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-smaller"],
	},
	pressed: { opacity: tokens["opacity-pressed"] },
	// One icon changes with a clock: the press of a finger that is just on it would be lost.
	icon: { pointerEvents: "none" },
	// A long word may reach into the free space of its neighbours.
	label: { marginHorizontal: -tokens["space-small"] },
}));
