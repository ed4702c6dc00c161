import { useEffect, useState } from "react";
import { type IntlFormatters, type MessageDescriptor, useIntl } from "react-intl";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { device } from "@/platform/device";
import { useAuthorize } from "@/providers/Authorization";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Text } from "@/tessaline";
import { messages } from "../messages";

export const OFFLINE_BANNER_ID = "offlineBanner";

const offlineSince: MessageDescriptor = commonMessages.offlineSinceLastTime;
const canStillUse: MessageDescriptor = commonMessages.offlineBannerTextWithPermissions;

interface OfflineBannerMessageProps extends Pick<IntlFormatters, "formatMessage" | "formatList"> {
	/** What still works, in the person's language. */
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

/** When the phone went offline, whatever changes meanwhile; nothing while it is online. */
function useOfflineSince(): Date | undefined {
	const isOnline = useIsDeviceOnline();
	const [since, setSince] = useState<Date>();
	if (isOnline && since) setSince(undefined);
	if (!isOnline && !since) setSince(new Date());
	return isOnline ? undefined : since;
}

/** "Offline since …", while the phone is offline. */
export function useGlobalNetworkBanner(): void {
	const since = useOfflineSince();
	const { can } = useAuthorize();
	const { formatMessage, formatList } = useIntl();
	const formatTime = useFormattedTime();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const canSeeNotes = can("viewJobNotes");
	const canTrackTime = can("startTimer");
	const canFillForms = can("editJobForms");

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
