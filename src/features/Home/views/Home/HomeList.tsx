import { useCallback, useEffect } from "react";
import { ScrollView } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { refreshControl } from "@/hooks/usePullToRefresh";
import { listenForPull } from "@/platform/refreshPull";
import { buildThemedStyles, useReportScrolled } from "@/tessaline";
import { HomeCardContainer, useHomeContext } from "../../context";
import { type HomeComponent, HomeComponentKey } from "./homeComponents";

/** The height of the card that leads to the first quote or invoice. */
const FIRST_ACTION_HEIGHT = 342;

/** The list of cards. A pull refetches all of them. */
export function HomeList({ homeComponents }: { homeComponents: HomeComponent[] }) {
	const { triggerRefresh, refreshType, isCoreActionComplete, offer } = useHomeContext();
	const styles = useStyles();
	const scrollReportProps = useReportScrolled();
	const refreshAll = useCallback(() => triggerRefresh("manual"), [triggerRefresh]);
	useEffect(() => listenForPull(refreshAll), [refreshAll]);

	const visibleComponents = isCoreActionComplete
		? homeComponents.filter(({ key }) => key !== HomeComponentKey.Greeting)
		: homeComponents;
	const scheduleIndex = visibleComponents.findIndex(({ key }) => key === HomeComponentKey.Schedule);
	const firstLazyIndex = scheduleIndex + 1;
	const isFirstActionOffered = offer === "first action";
	const renderCard = ({ key, component: Card }: HomeComponent) => (
		<HomeCardContainer
			key={key}
			name={key}
			expectedHeight={
				key === HomeComponentKey.CoreAction && isFirstActionOffered
					? FIRST_ACTION_HEIGHT
					: undefined
			}
		>
			<Card />
		</HomeCardContainer>
	);
	return (
		<ScrollView
			{...scrollReportProps}
			testID="HomeList"
			contentContainerStyle={styles.list}
			refreshControl={refreshControl({
				refreshing: refreshType === "manual",
				onRefresh: refreshAll,
				progressViewOffset: 55,
			})}
		>
			{visibleComponents.slice(0, firstLazyIndex).map(renderCard)}
			{/* The day's visits are requested before anything else. */}
			<AfterFirstFrame>
				{() => visibleComponents.slice(firstLazyIndex).map(renderCard)}
			</AfterFirstFrame>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles(() => ({
	list: { paddingBottom: QUICK_CREATE_SAFE_AREA },
}));
