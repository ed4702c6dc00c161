import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { ProgressBar } from "./ProgressBar";

it.each([
	[0, 3, "0%"],
	[5, 7, "100%"],
	[5, -1, "0%"],
	[5, 2, "40%"],
])("fills %i units with %i done to %s", (total, current, width) => {
	render(<ProgressBar total={total} current={current} />);
	const { style } = screen.getByTestId("progressbar-fill").props;
	expect(StyleSheet.flatten(style).width).toBe(width);
});

it("shows one segment per unit, and the same as text for screen readers", () => {
	render(<ProgressBar variation="stepped" total={4} current={1} inProgress={2} />);
	expect(screen.getAllByTestId(/^progress-step-/).map(({ props }) => props.testID)).toEqual([
		"progress-step-completed",
		"progress-step-in-progress",
		"progress-step-in-progress",
		"progress-step-incomplete",
	]);
	expect(screen.getByRole("progressbar")).toHaveAccessibleName("1 of 4 complete, 2 in progress");
});
