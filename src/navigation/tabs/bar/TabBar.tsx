import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { Pressable, useWindowDimensions, View } from "react-native";
import {
	BOTTOM_TABS_HEIGHT,
	SMALL_SCREEN_WIDTH,
	useBottomTabsTotalHeight,
} from "@/components/BottomTabs";
import { buildThemedStyles, Icon, Typography, tokens } from "@/tessaline";
import { AnimatedTabIndicator } from "./AnimatedTabIndicator";
import { messages } from "./messages";
import type { BottomTabItem } from "./types";

interface Props {
	tabs: readonly BottomTabItem[];
	/** -1 when the open screen belongs to none of them. */
	currentIndex: number;
	onPress: (tab: BottomTabItem) => void;
	/** In place of a tab's icon, where it gives something. */
	drawIcon?: (tab: BottomTabItem) => ReactNode;
}

/** Browsers would wait for 50 ms, to see whether the finger scrolls. */
const atOnce = { delayPressIn: 0 };

/** What the bars of all layouts look like. */
export function TabBar({ tabs, currentIndex, onPress, drawIcon }: Props) {
	const { formatMessage } = useIntl();
	const { width } = useWindowDimensions();
	const height = useBottomTabsTotalHeight();
	const styles = useStyles();
	const showsLabels = width > SMALL_SCREEN_WIDTH;

	return (
		<View
			role="tablist"
			accessibilityLabel={formatMessage(messages.bottomTabA11yLabel)}
			style={[styles.bar, { height }]}
		>
			<AnimatedTabIndicator currentTabIndex={currentIndex} tabWidth={width / tabs.length} />
			{tabs.map((tab, index) =>
				tab.isPlaceOnly ? (
					<View key={tab.id} style={styles.tab} />
				) : (
					<Pressable
						key={tab.id}
						{...atOnce}
						role="tab"
						aria-selected={index === currentIndex}
						accessibilityLabel={tab.name}
						testID={tab.id}
						style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
						onPress={() => {
							tab.recordAnalyticsEvent?.();
							onPress(tab);
						}}
					>
						<View>
							{drawIcon?.(tab) ?? <Icon name={tab.iconName} color="heading" />}
							{tab.badge ? <tab.badge /> : null}
						</View>
						{showsLabels ? (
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
				),
			)}
		</View>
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
	// A long word may reach into the free space of its neighbours.
	label: { marginHorizontal: -tokens["space-small"] },
}));
