import { useEffect, useRef, useState } from "react";
import { type IntlFormatters, type MessageDescriptor, useIntl } from "react-intl";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { device } from "@/platform/device";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { useIsDeviceOnline, useNetInfo } from "@/providers/NetInfo";
import { Text } from "@/tessaline";
import { messages } from "../messages";
import { useWorksOffline } from "../useWorksOffline";

export const OFFLINE_BANNER_ID = "offlineBanner";

const offlineSince: MessageDescriptor = commonMessages.offlineSinceLastTime;
const canStillUse: MessageDescriptor = commonMessages.offlineBannerTextWithPermissions;

interface OfflineBannerMessageProps extends Pick<IntlFormatters, "formatMessage" | "formatList"> {
	/** What still works, translated. */
	permissions: string[];
}

export function OfflineBannerMessage({
	permissions,
	formatMessage,
	formatList,
}: OfflineBannerMessageProps) {
	if (!permissions.length) return formatMessage(commonMessages.offlineBannerTextWithNoPermissions);
	const canUse = formatMessage(canStillUse, {
		permissions: formatList(permissions, { type: "conjunction" }),
	});
	return (
		<Text level="textSupporting" selectable={false}>
			{`${canUse} `}
			<Text level="textSupporting" underline="solid" selectable={false}>
				{formatMessage(commonMessages.offlineLimitsLinkLabel)}
			</Text>
		</Text>
	);
}

/** How long a network state must last before the banner, which moves all screens, follows it. */
const SETTLED_AFTER = 3000;

/** When the phone went offline, once that has lasted; undefined once it is back online. */
function useOfflineSince(): Date | undefined {
	const isOnline = useIsDeviceOnline();
	const { isConnected } = useNetInfo();
	const hasBeenOnline = useRef(false);
	const [since, setSince] = useState<Date>();
	useEffect(() => {
		const wentOfflineAt = isOnline ? undefined : new Date();
		const settle = () => setSince((shown) => wentOfflineAt && (shown ?? wentOfflineAt));
		// If the app starts offline, the banner shows at once.
		const timer = setTimeout(settle, isOnline || hasBeenOnline.current ? SETTLED_AFTER : 0);
		return () => clearTimeout(timer);
	}, [isOnline]);
	useEffect(() => {
		if (isConnected) hasBeenOnline.current = true;
	}, [isConnected]);
	return since;
}

/** Shows "Offline since …" once the phone has been offline for a few seconds. */
export function useGlobalNetworkBanner(): void {
	const since = useOfflineSince();
	const worksOffline = useWorksOffline();
	const { formatMessage, formatList } = useIntl();
	const formatTime = useFormattedTime();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const canSeeNotes = worksOffline("viewJobNotes");
	const canTrackTime = worksOffline("startTimer");
	const canFillForms = worksOffline("editJobForms");

	useEffect(() => {
		if (!since) return removeBannerData(OFFLINE_BANNER_ID);
		const permissions = [
			...(canSeeNotes ? [formatMessage(messages.notes)] : []),
			...(canTrackTime ? [formatMessage(messages.timeTracking)] : []),
			...(canFillForms ? [formatMessage(messages.jobForms)] : []),
		];
		addBannerData({
			id: OFFLINE_BANNER_ID,
			severity: "network",
			category: "systemAlert",
			dismissable: false,
			title: formatMessage(offlineSince, {
				lastOnlineTime: formatTime(since, undefined, device.timeZone()),
			}),
			content: <OfflineBannerMessage {...{ permissions, formatMessage, formatList }} />,
		});
	}, [
		since,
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
