import { render, screen } from "@testing-library/react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ScreensBelowVoiceCard } from "@/features/BriskoAI";
import { showVoiceCardHeight } from "@/providers/BriskoAIView";
import { Text, useWindowTop } from "@/tessaline";
import { SafeArea } from "./SafeArea";

jest.mock("react-native-safe-area-context", () => ({
	...jest.requireActual("react-native-safe-area-context"),
	initialWindowMetrics: {
		frame: { x: 0, y: 0, width: 393, height: 852 },
		insets: { top: 59, right: 0, bottom: 34, left: 0 },
	},
}));

test("the assistant's card stays below the clock, also once the screens under it make room for both", () => {
	const Edges = () => <Text>{`card ${useWindowTop()}, screens ${useSafeAreaInsets().top}`}</Text>;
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
