import { NavigationRouteContext } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react-native";
import { startOfToday, subDays } from "date-fns";
import type { PropsWithChildren } from "react";
import { SCHEDULE_ROUTE, TIMESHEET_ROUTE } from "@/navigation/routes";
import { outside } from "@/platform/outside";
import {
	useInitializeScheduleStore,
	useRecordSelectedDateOffsetFromToday,
	useScheduleStore,
	useSelectedDate,
	useSelectedDateWithPause,
	useSelectToday,
} from ".";

const on = (name: string) => ({
	wrapper: ({ children }: PropsWithChildren) => (
		<NavigationRouteContext value={{ key: name, name }}>{children}</NavigationRouteContext>
	),
});

test("a closed calendar keeps its day until it opens, and only the schedule records a choice", () => {
	const { result, rerender } = renderHook(
		({ isOpen }: { isOpen: boolean }) => ({
			start: useInitializeScheduleStore(),
			schedule: useScheduleStore(),
			date: useSelectedDate(),
			calendar: useSelectedDateWithPause(isOpen),
			selectToday: useSelectToday(),
			record: useRecordSelectedDateOffsetFromToday({ source: "miniweek" }),
		}),
		{ ...on(SCHEDULE_ROUTE), initialProps: { isOpen: false } },
	);
	const today = startOfToday();
	const earlier = subDays(today, 3);
	act(() => result.current.date[1](earlier));
	expect(result.current.calendar[0]).toEqual(today);
	rerender({ isOpen: true });
	expect(result.current.calendar[0]).toEqual(earlier);

	result.current.record(earlier);
	act(() => result.current.selectToday());
	expect(result.current.date[0]).toEqual(today);
	const { result: timesheet } = renderHook(useSelectToday, on(TIMESHEET_ROUTE));
	act(() => timesheet.current());
	const recorded = outside.reported("event").filter(({ name }) => /date selection/i.test(name));
	expect(recorded.map(({ details }) => details)).toEqual([
		{ source: "miniweek", offset: "-3", schedule_view: "Day" },
		{ source: "todayButton", offset: "0", schedule_view: "Day" },
	]);
});
