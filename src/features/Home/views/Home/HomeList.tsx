import { useCallback, useEffect } from "react";
import { ScrollView } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { refreshControl } from "@/hooks/usePullToRefresh";
import { listenForPull } from "@/platform/refreshPull";
import { buildThemedStyles, useReportScrolled } from "@/tessaline";
import { HomePlace, useHomeContext } from "../../context";
import { type HomeComponent, HomeComponentKey } from "./homeComponents";

/** The height of the card that leads to the first quote or invoice. */
const FIRST_ACTION = 342;

/** The list of cards. A pull refetches all of them. */
export function HomeList({ homeComponents }: { homeComponents: HomeComponent[] }) {
	const { triggerRefresh, refreshType, isCoreActionComplete, offer } = useHomeContext();
	const styles = useStyles();
	const scrolled = useReportScrolled();
	const pull = useCallback(() => triggerRefresh("manual"), [triggerRefresh]);
	useEffect(() => listenForPull(pull), [pull]);

	const shown = isCoreActionComplete
		? homeComponents.filter(({ key }) => key !== HomeComponentKey.Greeting)
		: homeComponents;
	const below = shown.findIndex(({ key }) => key === HomeComponentKey.Schedule) + 1;
	const place = ({ key, component: Card }: HomeComponent) => (
		<HomePlace
			key={key}
			name={key}
			usualHeight={
				key === HomeComponentKey.CoreAction && offer === "first action" ? FIRST_ACTION : undefined
			}
		>
			<Card />
		</HomePlace>
	);
	return (
		<ScrollView
			{...scrolled}
			testID="HomeList"
			contentContainerStyle={styles.list}
			refreshControl={refreshControl({
				refreshing: refreshType === "manual",
				onRefresh: pull,
				progressViewOffset: 55,
			})}
		>
			{shown.slice(0, below).map(place)}
			{/* The day's visits are requested before anything else. */}
			<AfterFirstFrame>{() => shown.slice(below).map(place)}</AfterFirstFrame>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles(() => ({
	list: { paddingBottom: QUICK_CREATE_SAFE_AREA },
}));
