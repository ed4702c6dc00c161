import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { getLocale, useAccountTimeInfo, useFormattedTime } from "@/hooks/useAccountFormats";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "@/tessaline";
import { formatDay, toPresentableDate } from "@/utils/format";
import { messages } from "./messages";
import type { SchedulingBottomSheetHandle, SchedulingBottomSheetParams } from "./types";
import { useSchedulingBottomSheetOptions } from "./useSchedulingBottomSheetOptions";

/** Names time and day in the account's time zone, and the member if several are shown. */
function useHeading(params: SchedulingBottomSheetParams | undefined): string | undefined {
	const { formatMessage, locale } = useIntl();
	const formatTime = useFormattedTime();
	const { accountTimeZoneName } = useAccountTimeInfo();
	if (!params) return undefined;
	const { anytime, showName, users } = params;
	const day = toPresentableDate(accountTimeZoneName)(params.date);
	const isThisYear = day.getFullYear() === new Date().getFullYear();
	const date = formatDay(day, isThisYear ? "MMMM dd" : "MMMM dd yyyy", getLocale(locale));
	const time = formatTime(params.date);
	const memberName = showName ? users[0]?.name.full : undefined;
	if (memberName) {
		const heading = anytime ? messages.teamViewAnytimeHeading : messages.teamViewScheduledHeading;
		return formatMessage(heading, { time, date, name: memberName });
	}
	const heading = anytime ? messages.dayViewAnytimeHeading : messages.dayViewScheduledHeading;
	return formatMessage(heading, { time, date });
}

function useSchedulingBottomSheet(ref: Ref<SchedulingBottomSheetHandle>) {
	const [params, setParams] = useState<SchedulingBottomSheetParams>();
	const bottomSheetRef = useRef<BottomSheetHandle>(null);
	// The heading stays while the sheet closes; the next opening replaces it.
	const close = () => bottomSheetRef.current?.close();
	useImperativeHandle(ref, () => ({
		open: (next) => {
			setParams(next);
			bottomSheetRef.current?.open();
		},
		close,
	}));
	const bottomSheetOptions = useSchedulingBottomSheetOptions({ ...params, close });
	const heading = useHeading(params);
	return { bottomSheetOptions, bottomSheetRef, heading };
}

/** Creates new work at a free time of the schedule. Hidden from users who may not create any. */
export function ScheduleAppointmentsBottomSheet({
	ref,
}: {
	ref: Ref<SchedulingBottomSheetHandle>;
}) {
	const { bottomSheetOptions, bottomSheetRef, heading } = useSchedulingBottomSheet(ref);
	if (bottomSheetOptions.length === 0) return null;
	return (
		<BottomSheet ref={bottomSheetRef} heading={heading}>
			{bottomSheetOptions.map((option) => (
				<BottomSheetOption key={option.icon} {...option} />
			))}
		</BottomSheet>
	);
}
