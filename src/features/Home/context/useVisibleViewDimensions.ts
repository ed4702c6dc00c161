import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { HEADER_HEIGHT } from "@/components/NavigationHeader";
import { useFreeSpace } from "@/tessaline";

/** The area between the header and the tab bar. */
export function useVisibleViewDimensions(): { height: number; width: number } {
	const { height, width } = useFreeSpace();
	const { top } = useSafeAreaInsets();
	const tabsHeight = useBottomTabsTotalHeight();
	return { height: height - top - HEADER_HEIGHT - tabsHeight, width };
}
