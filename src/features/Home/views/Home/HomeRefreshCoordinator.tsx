import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useContext, useRef } from "react";
import { AppReviewContext } from "@/features/AppReview";
import { useAuthorize } from "@/providers/Authorization";
import { useIsDeviceOnline, useRefetchOnConnection } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { useHomeContext } from "../../context";

/** Refreshes all cards whenever somebody comes back to Home, or the network to the phone. */
export function HomeRefreshCoordinator() {
	const { triggerRefresh } = useHomeContext();
	const isOnline = useIsDeviceOnline();
	const wasLeft = useRef(false);
	const { can } = useAuthorize();
	const { refreshAppReviewPromptCTAStatus } = useContext(AppReviewContext);
	const refresh = useLatest(() => {
		triggerRefresh("auto");
		if (can("viewActivityFeed")) refreshAppReviewPromptCTAStatus();
	});
	const isOnlineNow = useLatest(isOnline);

	useRefetchOnConnection(() => refresh.current());
	useFocusEffect(
		useCallback(() => {
			const timer = setTimeout(() => {
				if (wasLeft.current && isOnlineNow.current) refresh.current();
			}, 0);
			return () => {
				clearTimeout(timer);
				wasLeft.current = true;
			};
		}, []),
	);
	return null;
}
