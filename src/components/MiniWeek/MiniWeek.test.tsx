import { NavigationRouteContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { addMonths, addWeeks } from "date-fns";
import { format } from "date-fns/format";
import { IntlProvider } from "react-intl";
import { FlatList, PixelRatio } from "react-native";
import { createStore, StoreContext, useSelectedDate } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX } from "./constants";
import { MiniWeek, MiniWeekWeekView } from "./MiniWeek";

/** Shows the strip, and returns a function that selects a day elsewhere. */
function show(strip = <MiniWeek />) {
	let choose = (_: Date) => {};
	function Elsewhere() {
		[, choose] = useSelectedDate();
		return null;
	}
	render(
		<IntlProvider locale="en">
			<StoreContext value={createStore()}>
				<NavigationRouteContext value={{ key: "a", name: "Timesheet" }}>
					{strip}
					<Elsewhere />
				</NavigationRouteContext>
			</StoreContext>
		</IntlProvider>,
	);
	return (date: Date) => act(() => choose(date));
}

test("a day many weeks away, chosen elsewhere, is there at once", () => {
	const choose = show();
	for (const months of [7, -30]) {
		const date = addMonths(new Date(), months);
		choose(date);
		const day = screen.getByLabelText(format(date, "MMMM dd yyyy"));
		expect(day.props.accessibilityState).toMatchObject({ selected: true });
	}
});

test("a second selection redirects the strip while it still scrolls to the first", () => {
	const scroll = jest.spyOn(FlatList.prototype, "scrollToIndex").mockReturnValue();
	const choose = show();
	const viewableItems = [{ index: DEFAULT_WEEK_INDEX }];
	const list = screen.UNSAFE_getByType(FlatList);
	act(() => list.props.onViewableItemsChanged({ viewableItems }));
	const today = new Date();
	choose(addWeeks(today, 1));
	choose(new Date(today));
	choose(new Date(today));
	expect(scroll.mock.calls.map(([{ index }]) => index - DEFAULT_WEEK_INDEX)).toEqual([1, 0]);
	scroll.mockRestore();
});

test("pages have the width by which a phone with fractional pixels scrolls", () => {
	const density = jest.spyOn(PixelRatio, "get").mockReturnValue(2.625);
	show(<MiniWeekWeekView isWeekendHidden={false} width={356} />);
	const { getItemLayout } = screen.UNSAFE_getByType(FlatList).props;
	const { offset } = getItemLayout(null, DEFAULT_WEEK_INDEX);
	expect(offset * 2.625).toBeCloseTo(935 * DEFAULT_WEEK_INDEX);
	density.mockRestore();
});
