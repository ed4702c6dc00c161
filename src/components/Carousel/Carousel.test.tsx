import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Platform, StyleSheet } from "react-native";
import { Text, tokens } from "@/tessaline";
import { Carousel, type CarouselHandle } from ".";

const onVisibleItemChange = jest.fn();
const items = (ids: string) => [...ids].map((id) => ({ id }));
const renderItem = ({ id }: { id: string }) => <Text>{id}</Text>;
const carousel = (ids: string) => (
	<Carousel
		data={items(ids)}
		renderItem={renderItem}
		accessibilityLabel="Letters"
		manualCardWidth={300}
		listFooterComponent={<Text>More</Text>}
		onVisibleItemChange={onVisibleItemChange}
	/>
);
const swipeTo = (x: number) =>
	fireEvent.scroll(screen.getByLabelText("Letters"), {
		nativeEvent: { contentOffset: { x, y: 0 } },
	});
const rest = () => act(() => jest.advanceTimersByTime(500));

beforeEach(() => {
	jest.useFakeTimers();
	onVisibleItemChange.mockClear();
});
afterEach(() => jest.useRealTimers());

test("the visible card is reported once the row rests, and stays when the list changes", () => {
	const { rerender } = render(carousel("abcdefghijkl"));
	swipeTo(590);
	expect(onVisibleItemChange).not.toHaveBeenCalled();
	// Other items change places during the movement.
	rerender(carousel("lkjabcdefghi"));
	rest();
	expect(onVisibleItemChange.mock.calls).toEqual([[{ id: "c" }]]);

	// "c" is the sixth item now, and its neighbours are rendered.
	for (const id of "jcf") expect(screen.getByText(id)).toBeTruthy();
	expect(screen.queryByText("l")).toBeNull();

	rerender(carousel("lkjabdefghi"));
	expect(onVisibleItemChange).toHaveBeenLastCalledWith({ id: "d" });
	swipeTo(300 * 11);
	rest();
	expect(onVisibleItemChange).toHaveBeenLastCalledWith(undefined);
});

test("a row that was asked for the card in view follows a screen reader to the next ones", () => {
	const row = createRef<CarouselHandle>();
	render(
		<Carousel
			ref={row}
			data={items("abc")}
			renderItem={renderItem}
			accessibilityLabel="Letters"
			manualCardWidth={300}
			onVisibleItemChange={onVisibleItemChange}
		/>,
	);
	act(() => row.current?.scrollToIndex({ index: 0 }));
	swipeTo(300);
	rest();
	expect(onVisibleItemChange.mock.calls).toEqual([[{ id: "b" }]]);
});

test("a row stays where a finger holds it, whatever arrives meanwhile", () => {
	const onDrag = jest.fn();
	const row = (ids: string) => (
		<Carousel
			data={items(ids)}
			renderItem={renderItem}
			accessibilityLabel="Letters"
			manualCardWidth={300}
			onDrag={onDrag}
		/>
	);
	const { rerender } = render(row("abc"));
	swipeTo(0);
	expect(onDrag).not.toHaveBeenCalled();
	const list = screen.getByLabelText("Letters");
	fireEvent(list, "touchStart");
	swipeTo(40);
	expect(onDrag).toHaveBeenCalledTimes(1);
	rerender(row("xabc"));
	rest();
	expect(screen.queryByText("x")).toBeNull();
	fireEvent(list, "touchEnd");
	rest();
	expect(screen.getByText("x")).toBeTruthy();
});

test("a changed initial card doesn't move a row that is already open", () => {
	const row = (initialScrollIndex: number) => (
		<Carousel
			data={items("abc")}
			renderItem={renderItem}
			accessibilityLabel="Letters"
			manualCardWidth={300}
			initialScrollIndex={initialScrollIndex}
		/>
	);
	const { rerender } = render(row(1));
	rerender(row(2));
	expect(screen.getByLabelText("Letters").props.contentOffset.x).toBe(300);
});

test("on Android a higher card that is added doesn't revert a swipe", () => {
	jest.replaceProperty(Platform, "OS", "android");
	render(carousel("abcdefgh"));
	const list = screen.getByLabelText("Letters");
	fireEvent(list, "contentSizeChange", 2700, 80);
	rest();
	swipeTo(590);
	fireEvent(list, "contentSizeChange", 2700, 96);
	rest();
	expect(onVisibleItemChange.mock.calls).toEqual([[{ id: "c" }]]);
});

test("a row with `getIndexAfterChange` returns to that place after each change, once no finger is on it", () => {
	const row = (ids: string) => (
		<Carousel
			data={items(ids)}
			renderItem={renderItem}
			accessibilityLabel="Letters"
			manualCardWidth={600}
			showScrollIndicator
			getIndexAfterChange={() => ids.indexOf("m")}
		/>
	);
	const current = () =>
		screen
			.getAllByTestId("scrollDot")
			.findIndex(({ props }) => StyleSheet.flatten(props.style).backgroundColor === interactive);
	const interactive = tokens["color-interactive"];
	const { rerender } = render(row("mnop"));
	rerender(row("nmop"));
	expect(current()).toBe(1);
	fireEvent(screen.getByLabelText("Letters"), "touchStart");
	rerender(row("nomp"));
	expect(current()).toBe(1);
	fireEvent(screen.getByLabelText("Letters"), "touchEnd");
	rest();
	expect(current()).toBe(2);
});
