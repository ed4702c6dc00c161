import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { TimeOfDaySideBar } from "./TimeOfDaySideBar";
import type { useScrollSync } from "./useScrollSync";

interface Props extends ScrollViewProps {
	sync: Omit<ReturnType<typeof useScrollSync>, "isInView">;
}

/** The day from midnight to midnight: its hours, and beside them the columns. */
export const HoursScroll = ({ sync, children, ...scroll }: Props) => (
	<ScrollView
		ref={sync.scrollGridRef}
		bounces={false}
		scrollEventThrottle={100}
		onLayout={sync.scrollToInitialPosition}
		onScroll={sync.scrollHandler}
		style={styles.scroll}
		contentContainerStyle={styles.hours}
		{...scroll}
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
