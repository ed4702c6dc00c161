import { NavigationRouteContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { addMonths } from "date-fns";
import { format } from "date-fns/format";
import { IntlProvider } from "react-intl";
import { createStore, StoreContext, useSelectedDate } from "@/providers/SessionStore";
import { MiniWeek } from "./MiniWeek";

test("a day many weeks away, chosen elsewhere, is there at once", () => {
	let choose = (_: Date) => {};
	function Elsewhere() {
		[, choose] = useSelectedDate();
		return null;
	}
	render(
		<IntlProvider locale="en">
			<StoreContext value={createStore()}>
				<NavigationRouteContext value={{ key: "a", name: "Timesheet" }}>
					<MiniWeek />
					<Elsewhere />
				</NavigationRouteContext>
			</StoreContext>
		</IntlProvider>,
	);
	for (const months of [7, -30]) {
		const date = addMonths(new Date(), months);
		act(() => choose(date));
		const day = screen.getByLabelText(format(date, "MMMM dd yyyy"));
		expect(day.props.accessibilityState).toMatchObject({ selected: true });
	}
});
