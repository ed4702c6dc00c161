import { useEffect, useRef, useState } from "react";
import { type IntlFormatters, useIntl } from "react-intl";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { device } from "@/platform/device";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { useIsDeviceOnline, useNetInfo } from "@/providers/NetInfo";
import { Text } from "@/tessaline";
import { messages } from "../messages";
import { useWorksOffline } from "../useWorksOffline";

export const OFFLINE_BANNER_ID = "offlineBanner";

interface OfflineBannerMessageProps extends Pick<IntlFormatters, "formatMessage" | "formatList"> {
	/** The translated names of the features that work offline. */
	permissions: string[];
}

export function OfflineBannerMessage({
	permissions,
	formatMessage,
	formatList,
}: OfflineBannerMessageProps) {
	if (!permissions.length) return formatMessage(commonMessages.offlineBannerTextWithNoPermissions);
	const availableFeatures = formatMessage(commonMessages.offlineBannerTextWithPermissions, {
		permissions: formatList(permissions, { type: "conjunction" }),
	});
	return (
		<Text level="textSupporting" selectable={false}>
			{`${availableFeatures} `}
			<Text level="textSupporting" underline="solid" selectable={false}>
				{formatMessage(commonMessages.offlineLimitsLinkLabel)}
			</Text>
		</Text>
	);
}

/** How long the phone must be offline or online before the banner changes, since it moves all screens. */
const NETWORK_CHANGE_DELAY_MS = 3000;

/** When the phone went offline, once that has lasted; undefined once it is back online. */
function useOfflineSince(): Date | undefined {
	const isOnline = useIsDeviceOnline();
	const { isConnected } = useNetInfo();
	const hasBeenOnlineRef = useRef(false);
	const [offlineSince, setOfflineSince] = useState<Date>();
	useEffect(() => {
		const changedAt = new Date();
		const updateOfflineSince = () =>
			setOfflineSince((current) => {
				if (isOnline) return undefined;
				// After a short connection in between, the banner keeps its time.
				return current ?? changedAt;
			});
		// If the app starts offline, the banner shows at once.
		const isOfflineStart = !isOnline && !hasBeenOnlineRef.current;
		const timer = setTimeout(updateOfflineSince, isOfflineStart ? 0 : NETWORK_CHANGE_DELAY_MS);
		return () => clearTimeout(timer);
	}, [isOnline]);
	useEffect(() => {
		if (isConnected) hasBeenOnlineRef.current = true;
	}, [isConnected]);
	return offlineSince;
}

/** Shows "Offline since …" once the phone has been offline for a few seconds. */
export function useGlobalNetworkBanner(): void {
	const offlineSince = useOfflineSince();
	const worksOffline = useWorksOffline();
	const { formatMessage, formatList } = useIntl();
	const formatTime = useFormattedTime();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const canSeeNotes = worksOffline("viewJobNotes");
	const canTrackTime = worksOffline("startTimer");
	const canFillForms = worksOffline("editJobForms");

	useEffect(() => {
		if (!offlineSince) {
			removeBannerData(OFFLINE_BANNER_ID);
			return;
		}
		const permissions: string[] = [];
		if (canSeeNotes) permissions.push(formatMessage(messages.notes));
		if (canTrackTime) permissions.push(formatMessage(messages.timeTracking));
		if (canFillForms) permissions.push(formatMessage(messages.jobForms));
		addBannerData({
			id: OFFLINE_BANNER_ID,
			severity: "network",
			category: "systemAlert",
			dismissable: false,
			title: formatMessage(commonMessages.offlineSinceLastTime, {
				lastOnlineTime: formatTime(offlineSince, undefined, device.timeZone()),
			}),
			content: (
				<OfflineBannerMessage
					permissions={permissions}
					formatMessage={formatMessage}
					formatList={formatList}
				/>
			),
		});
	}, [
		offlineSince,
		canSeeNotes,
		canTrackTime,
		canFillForms,
		formatMessage,
		formatList,
		formatTime,
		addBannerData,
		removeBannerData,
	]);
}
