import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { TimeOfDaySideBar } from "./TimeOfDaySideBar";
import type { useScrollSync } from "./useScrollSync";

interface Props extends ScrollViewProps {
	scrollSync: Omit<ReturnType<typeof useScrollSync>, "isInView">;
}

/** The day from midnight to midnight: its hours, and beside them the columns. */
export const HoursScroll = ({ scrollSync, children, ...scrollViewProps }: Props) => (
	<ScrollView
		ref={scrollSync.scrollGridRef}
		bounces={false}
		scrollEventThrottle={100}
		onLayout={scrollSync.scrollToInitialPosition}
		onScroll={scrollSync.scrollHandler}
		style={styles.scroll}
		contentContainerStyle={styles.hours}
		{...scrollViewProps}
	>
		<TimeOfDaySideBar />
		{children}
	</ScrollView>
);

const styles = StyleSheet.create({
	scroll: { flex: 1 },
	// The + button covers the lower right corner.
	hours: { flexDirection: "row", paddingBottom: QUICK_CREATE_SAFE_AREA },
});
