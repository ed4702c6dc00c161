import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useContext, useEffect, useRef } from "react";
import { useActivityFeedUnreadCount } from "@/features/ActivityFeed";
import { AppReviewContext } from "@/features/AppReview";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { useHomeContext, useHomeRefetch } from "../../context";

/** Refreshes Home when the user returns to it or to the app, the network returns, or a day begins. */
export function HomeRefreshCoordinator() {
	const navigation = useNavigation();
	const { triggerRefresh } = useHomeContext();
	const hasLeftHome = useRef(false);
	const canViewFeed = useAuthorize().can("viewActivityFeed");
	const { refreshAppReviewPromptCTAStatus } = useContext(AppReviewContext);
	const latestRefreshRef = useLatest(() => {
		if (!isDeviceOnline()) return;
		triggerRefresh("auto");
		if (canViewFeed) refreshAppReviewPromptCTAStatus();
	});
	// Refetched here, since the bell with this number is in the header, outside Home's context.
	useHomeRefetch(useActivityFeedUnreadCount().refetch, { skip: !canViewFeed });

	useRefetchOnConnection(() => latestRefreshRef.current());
	useOnAppActiveState(() => {
		if (navigation.isFocused()) latestRefreshRef.current();
	});
	const today = useToday();
	const refreshedDay = useRef(today);
	useEffect(() => {
		if (refreshedDay.current !== today) latestRefreshRef.current();
		refreshedDay.current = today;
	}, [today]);
	useFocusEffect(
		useCallback(() => {
			const timer = setTimeout(() => {
				if (hasLeftHome.current) latestRefreshRef.current();
			}, 0);
			return () => {
				clearTimeout(timer);
				hasLeftHome.current = true;
			};
		}, []),
	);
	return null;
}
