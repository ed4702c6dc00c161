import { render, screen } from "@testing-library/react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ScreensBelowVoiceCard } from "@/features/BriskoAI";
import { showVoiceCardHeight } from "@/providers/BriskoAIView";
import { Text, useFreeSpace, useStatusBarHeight, WindowInsetsContext } from "@/tessaline";
import { SafeArea } from "./SafeArea";
import { ScreensBesideBars } from "./ScreensBesideBars";

jest.mock("react-native-safe-area-context", () => ({
	...jest.requireActual("react-native-safe-area-context"),
	initialWindowMetrics: {
		frame: { x: 0, y: 0, width: 393, height: 852 },
		insets: { top: 59, right: 0, bottom: 34, left: 0 },
	},
}));

test("the assistant's card stays below the status bar, also when the screens below leave space for both", () => {
	const Edges = () => (
		<Text>{`card ${useStatusBarHeight()}, screens ${useSafeAreaInsets().top}`}</Text>
	);
	showVoiceCardHeight(149);
	render(
		<SafeArea>
			<ScreensBelowVoiceCard>
				<Edges />
			</ScreensBelowVoiceCard>
		</SafeArea>,
	);
	expect(screen.getByText("card 59, screens 0")).toBeTruthy();
});

test("on a phone in landscape, screens are placed beside the notch and measured without it", () => {
	const Measures = () => {
		const { left, right } = useSafeAreaInsets();
		return <Text>{`${useFreeSpace().width} points, ${left + right} of them covered`}</Text>;
	};
	// The tests' window is 750 points wide.
	render(
		<SafeArea>
			<WindowInsetsContext value={{ top: 0, right: 50, bottom: 21, left: 50 }}>
				<ScreensBesideBars>
					<Measures />
				</ScreensBesideBars>
			</WindowInsetsContext>
		</SafeArea>,
	);
	expect(screen.getByText("650 points, 0 of them covered")).toBeTruthy();
});
