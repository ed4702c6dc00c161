import { type RouteProp, useRoute } from "@react-navigation/native";
import { parseISO } from "date-fns";
import { useEffect } from "react";
import { useOnSelectDate } from "@/components/MiniWeek";
import type { RouteParams, SCHEDULE_ROUTE } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import {
	SelectedScheduleView,
	useDefaultAssignee,
	useScheduleStoreSubscription,
	useSetScheduleStore,
} from "@/providers/ScheduleStore";
import { toPresentableDate } from "@/utils/format";

type Params = RouteParams[typeof SCHEDULE_ROUTE];

const VIEW_CHANGE_DELAY_MS = 1000;

/** A request stays on the route as long as the screen does, but must be applied only once. */
const appliedParams = new WeakSet<object>();

/** The day that the assistant means, given as a calendar day or as an instant. */
function parseRequestedDate(text: string, timeZone: string): Date | undefined {
	const isCalendarDay = /^\d{4}-\d{2}-\d{2}$/.test(text);
	const date = isCalendarDay ? parseISO(text) : toPresentableDate(timeZone)(text);
	return Number.isNaN(+date) ? undefined : date;
}

/** Shows what the user has asked the voice assistant for. */
export function useScheduleViewVoiceControl(): void {
	const { params } = useRoute<RouteProp<Record<string, Params>>>();
	const timeZone = useAccountContext().account.timezone.name;
	const [signedInMember, userId] = useDefaultAssignee();
	const selectDate = useOnSelectDate();
	const setState = useSetScheduleStore();
	const { getState } = useScheduleStoreSubscription();

	useEffect(() => {
		if (!params?.usingVoiceNav || !userId || appliedParams.has(params)) return;
		appliedParams.add(params);
		const date = params.selectedDate && parseRequestedDate(params.selectedDate, timeZone);
		if (date) selectDate(date);
		const showRequestedView = () =>
			setState({
				...getState(),
				selectedView: params.subView ?? SelectedScheduleView.Day,
				selectedAssignedUsers: [params.selectedUser ?? signedInMember],
			});
		setTimeout(showRequestedView, VIEW_CHANGE_DELAY_MS);
	}, [params, timeZone, signedInMember, userId, selectDate, setState, getState]);
}
