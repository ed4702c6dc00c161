/*
 * Runs the loading screen against a fake clock, from the greeting to the single navigation at the
 * end, and checks which picture an industry gets. Only navigation is replaced; the texts, the bar
 * and its timers are the real ones, so a change of the timing constants shows up here.
 */
import { act, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { generalizedBg, resCleaningBg } from "./images/drawings";
import { getIndustryLoadingImage } from "./industryContents";
import { ModularOnboardingLoadingScreen } from "./ModularOnboardingLoadingScreen";

/**
 * The name must begin with "mock": Jest moves jest.mock above the other code and lets its factory
 * refer only to outside variables named so. It is read when useNavigation is called, by which time
 * it has its value.
 */
const mockDispatch = jest.fn();
jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useNavigation: () => ({ dispatch: mockDispatch }),
}));

/**
 * With initial metrics the provider renders its children at once, instead of waiting for a native
 * measurement that doesn't come in a test.
 */
const metrics = {
	frame: { x: 0, y: 0, width: 390, height: 844 },
	insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/**
 * Moves on in whole hundreds, so a time of 250 would advance the clock by 300.
 */
const advanceTime = (time: number) => {
	// In small steps: each animation step begins once the previous one was rendered.
	for (let elapsedTime = 0; elapsedTime < time; elapsedTime += 100)
		act(() => jest.advanceTimersByTime(100));
};

// The fake clock must be in place before the render, as the bar sets its first timer in an effect
// on mounting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("greets the owner, mentions the trade after three seconds, and continues once, after 6.6", () => {
	render(
		<IntlProvider locale="en">
			<SafeAreaProvider initialMetrics={metrics}>
				<ModularOnboardingLoadingScreen
					account={{ industry: "RESIDENTIAL_CLEANING", name: "Ortiz Homes" }}
					user={{ firstName: "", name: "Ana Ortiz" }}
					loadingImage={resCleaningBg}
				/>
			</SafeAreaProvider>
		</IntlProvider>,
	);
	// The first name is empty, so the greeting uses the full name.
	expect(screen.getByText("Welcome,\nAna Ortiz!")).toBeTruthy();
	// The text has no-break spaces before its dots; plain ones match because the query collapses
	// whitespace before comparing.
	expect(screen.getByText("Setting up\nOrtiz Homes . . .")).toBeTruthy();
	advanceTime(2900);
	expect(screen.queryByText("For cleaning crews")).toBeNull();
	advanceTime(100);
	expect(screen.getByText("For cleaning crews")).toBeTruthy();
	expect(screen.queryByText("Welcome,\nAna Ortiz!")).toBeNull();
	// The clock now stands at 6500 (2900 + 100 + 3500), just short of the end.
	advanceTime(3500);
	expect(mockDispatch).not.toHaveBeenCalled();
	// Runs far past the end, to show that no second navigation follows the first.
	advanceTime(5000);
	expect(mockDispatch).toHaveBeenCalledTimes(1);
});

// toBe compares identity, so this checks that the very same list comes back. "SNOW_REMOVAL" has no
// entry of its own, and null stands for an unknown industry.
test("a trade without a picture of its own gets the general one", () => {
	expect(getIndustryLoadingImage("RESIDENTIAL_CLEANING")).toBe(resCleaningBg);
	expect(getIndustryLoadingImage("SNOW_REMOVAL")).toBe(generalizedBg);
	expect(getIndustryLoadingImage(null)).toBe(generalizedBg);
});
