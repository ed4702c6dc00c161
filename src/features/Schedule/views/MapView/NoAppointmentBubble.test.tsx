import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { NoAppointmentBubble } from "./NoAppointmentBubble";

const mockList = jest.fn();
jest.mock("../../hooks/useSelectedScheduleView", () => ({
	useSelectedScheduleView: () => ["Map", { list: mockList }, jest.fn()],
}));

test.each([
	{ day: "work without a place", hasAppointmentWithoutLocation: true, presses: 1 },
	{ day: "no work at all", hasAppointmentWithoutLocation: false, presses: 0 },
])("a day with $day", ({ hasAppointmentWithoutLocation, presses }) => {
	mockList.mockClear();
	const bubble = (numberOfLocationItems: number) => (
		<IntlProvider locale="en">
			<NoAppointmentBubble
				loading={false}
				{...{ numberOfLocationItems, hasAppointmentWithoutLocation }}
			/>
		</IntlProvider>
	);
	const { rerender } = render(bubble(0));
	fireEvent.press(screen.getByTestId("switch-to-list"));
	expect(mockList).toHaveBeenCalledTimes(presses);
	rerender(bubble(2));
	expect(screen.queryByTestId("no-appointment-bubble")).toBeNull();
});
