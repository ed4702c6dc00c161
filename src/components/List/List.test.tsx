import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { FlatList } from "react-native";
import { List, type ListProps } from ".";

const listWith = (props: Partial<ListProps>) => (
	<IntlProvider locale="en">
		<List items={[]} emptyContent={{ title: "Nothing here" }} {...props} />
	</IntlProvider>
);
const show = (props: Partial<ListProps>) => render(listWith(props));
const rows = (count: number) =>
	Array.from({ length: count }, (_, at) => ({ id: `${at}`, primaryText: `Row ${at}` }));

test("of a thousand rows only those near the screen are drawn", () => {
	show({ items: rows(1000) });
	expect(screen.getAllByText(/^Row/).length).toBeLessThan(50);
});

test("an empty list says so, once it is known to be empty", () => {
	show({ loading: true, listHeader: { listHeaderText: "Recent" } });
	expect(screen.queryByText("Nothing here")).toBeNull();
	expect(screen.getByLabelText("Loading")).toBeTruthy();
	screen.unmount();
	show({ listHeader: { listHeaderText: "Recent" } });
	expect(screen.getByText("Nothing here")).toBeTruthy();
	expect(screen.queryByText("Recent")).toBeNull();
});

test("right after rows have moved, a press reaches none of them, and a swipe still scrolls", () => {
	show({ items: rows(2) });
	screen.rerender(listWith({ items: rows(3).reverse() }));
	const takers = screen.UNSAFE_root.findAll(
		({ type, props }) => String(type) === "View" && props.onStartShouldSetResponderCapture?.(),
	);
	expect(takers).toHaveLength(3);
	// A phone doesn't scroll what is below a view that has taken the touch.
	for (const taker of takers) expect(taker.findAllByType(FlatList)).toHaveLength(0);
});

test.each([
	["asks for more near the end", {}, 1],
	["not while a page is on its way", { fetchingMore: true }, 0],
	["nor during the first load", { loading: true }, 0],
])("%s", (_, state, calls) => {
	const onFetchMore = jest.fn();
	show({ items: rows(20), onFetchMore, accessibilityLabel: "Rows", ...state });
	fireEvent(screen.getByLabelText("Rows"), "endReached");
	expect(onFetchMore).toHaveBeenCalledTimes(calls);
});

test("a row with a checkbox acts as one: a press ticks it, unless it is disabled", () => {
	const checkboxOnChange = jest.fn();
	const row = (checkboxDisabled: boolean) => [
		{ id: "1", primaryText: "Plan", firstColumn: { checkboxOnChange, checkboxDisabled } },
	];
	show({ items: row(false) });
	expect(screen.getByRole("checkbox", { name: "Plan", checked: false })).toBeTruthy();
	fireEvent.press(screen.getByText("Plan"));
	expect(checkboxOnChange).toHaveBeenCalledWith(true);
	screen.unmount();
	show({ items: row(true) });
	fireEvent.press(screen.getByText("Plan"));
	expect(checkboxOnChange).toHaveBeenCalledTimes(1);
});

test("monitoring gets a pressed row's type, never a client's name", () => {
	const onPress = jest.fn();
	show({ items: [{ id: "1", primaryText: "Vera", onPress, observabilityLabel: "CLIENT" }] });
	expect(screen.getByRole("button").props["observability-label"]).toBe("CLIENT");
});
