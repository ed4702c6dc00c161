import { useContext, useState } from "react";
import { useIntl } from "react-intl";
import { useAccountContext } from "@/providers/Account";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import { SessionContext } from "@/providers/Session";
import { Banner } from "@/tessaline";
import { getOffsetInMinutesBetweenLocalAndAccountTimezone } from "@/utils/format";
import { storage, storeOptional } from "@/utils/storage";
import { messages } from "./messages";

/** Says which time zone the schedule uses, if the phone's differs, until it is closed. */
export function ScheduleTimezoneBanner() {
	const { formatMessage } = useIntl();
	const { name } = useAccountContext().account.timezone;
	const { session } = useContext(SessionContext);
	const [isClosed, setIsClosed] = useState(false);
	if (!session || isClosed) return null;

	const key = generateLocalCacheKey(LocalCacheKeys.INCONSISTENT_TIMEZONE_BANNER_CLOSED, {
		userId: session.userUUID,
	});
	// The stored offset may be out of date, if the clocks have changed.
	if (getOffsetInMinutesBetweenLocalAndAccountTimezone(name) === 0) return null;
	if (storage.readBoolean(key) !== undefined) return null;
	return (
		<Banner
			type="notice"
			text={formatMessage(messages.scheduleTimezoneBannerMessage, {
				timezone: name.replaceAll("_", " "),
			})}
			action={{
				label: formatMessage(messages.scheduleTimezoneBannerButton),
				onPress: () => {
					setIsClosed(true);
					storeOptional(key, true);
				},
			}}
		/>
	);
}
