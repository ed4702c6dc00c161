import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { type Shortcut, type ShortcutPress, shortcuts } from "@/platform/shortcuts";
import { AuthorizationContext } from "@/providers/Authorization";
import { useShortcuts } from "./useShortcuts";

const mockOpenedScreens: string[] = [];
jest.mock("@/hooks/usePrimaryTabsNavigation", () => ({
	usePrimaryTabsNavigation: () => ({
		navigateToSchedule: () => mockOpenedScreens.push("schedule"),
		navigateToTimesheet: () => mockOpenedScreens.push("timesheet"),
	}),
}));
jest.mock("./useClockInOutShortcut", () => ({
	useClockInOutShortcut: () => ({ title: "Clock In", iconName: "", press: jest.fn() }),
}));

test.each([
	["with time sheets", true, ["timesheetView", "calendarView"]],
	["without time sheets", false, ["calendarView"]],
])(
	"the icon's menu of a business %s opens only what it has",
	async (_, hasTimesheets, offeredIds) => {
		mockOpenedScreens.length = 0;
		const replaceAllMock = jest.spyOn(shortcuts, "replaceAll");
		const listeners: ((press: ShortcutPress) => void)[] = [];
		jest.spyOn(shortcuts, "onPress").mockImplementation((listener) => {
			listeners.push(listener);
			return () => undefined;
		});
		const rights = ["viewScheduleTab", ...(hasTimesheets ? ["viewTimesheetTab", "viewTimer"] : [])];
		const can = (right: string) => rights.includes(right);
		renderHook(useShortcuts, {
			wrapper: ({ children }: PropsWithChildren) => (
				<AuthorizationContext value={{ can }}>{children}</AuthorizationContext>
			),
		});
		await act(async () => undefined);
		const publishedShortcuts = replaceAllMock.mock.lastCall?.[0] as Shortcut[];
		expect(publishedShortcuts.map(({ id }) => id)).toEqual(offeredIds);
		// The phone may still show an older menu.
		for (const id of ["timesheetView", "calendarView"])
			listeners[0]?.({ id, title: "", userId: "" });
		expect(mockOpenedScreens).toEqual([...(hasTimesheets ? ["timesheet"] : []), "schedule"]);
	},
);
