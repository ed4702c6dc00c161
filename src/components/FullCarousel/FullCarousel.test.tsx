/*
 * Plays through a carousel of three slides with fake timers, to check when a tap moves it. Taps
 * that come too soon must have no effect, and an action that is pending or fails must keep its
 * slide.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { FullCarousel, FullCarouselProvider, FullCarouselSlide } from ".";

/**
 * Given up front, so that the safe area provider renders its children without waiting for a
 * measurement.
 */
const metrics = {
	frame: { x: 0, y: 0, width: 390, height: 844 },
	insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const onSlidesEnd = jest.fn();

/** Three questions; `second` handles the answers to the second one. */
function show(second: { onConfirm?: () => unknown; onSkip?: () => unknown } = {}) {
	const slides = ["First", "Second", "Third"].map((headline) => (
		<FullCarouselSlide
			key={headline}
			content={null}
			headline={headline}
			hasSkipButton
			{...(headline === "Second" && second)}
		/>
	));
	render(
		<IntlProvider locale="en">
			<SafeAreaProvider initialMetrics={metrics}>
				<FullCarouselProvider>
					<FullCarousel slides={slides} onSlidesEnd={onSlidesEnd} />
				</FullCarouselProvider>
			</SafeAreaProvider>
		</IntlProvider>,
	);
}
/**
 * The async `act` also lets promises settle that the press has started.
 */
const tap = (label: string) =>
	act(async () => {
		fireEvent.press(screen.getByLabelText(label));
	});
const after = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Long enough for the next tap to count as an answer to the slide shown.
 */
const readOn = () => after(1000);

beforeEach(() => {
	jest.useFakeTimers();
	onSlidesEnd.mockClear();
});
afterEach(() => jest.useRealTimers());

test("a double tap doesn't answer the next question too, and the end is reported once", async () => {
	show();
	for (const headline of ["First", "Second", "Third"]) {
		expect(screen.getByText(headline)).toBeTruthy();
		await tap("Skip");
		await after(350);
		// Comes 350 ms after the first tap and must be ignored. Otherwise "Second" would be
		// skipped, and the last slide could report the end twice.
		await tap("Skip");
		await readOn();
	}
	expect(onSlidesEnd).toHaveBeenCalledTimes(1);
});

test("a slide stays until its action has ended, and when it fails", async () => {
	// Replaced before the carousel renders, since a promise runs its executor at once.
	let finish = () => {};
	const onConfirm = jest
		.fn()
		.mockRejectedValueOnce(new Error("The phone can't ask"))
		.mockReturnValueOnce(
			new Promise<void>((resolve) => {
				finish = resolve;
			}),
		);
	// The first "Next" leaves "First", the second one meets the rejection, and the third one waits
	// for `finish`.
	show({ onConfirm });
	await tap("Next");
	await readOn();
	await tap("Next");
	expect(screen.getByText("Second")).toBeTruthy();
	await readOn();
	await tap("Next");
	expect(screen.getByText("Second")).toBeTruthy();
	await act(async () => finish());
	expect(screen.getByText("Third")).toBeTruthy();
});
