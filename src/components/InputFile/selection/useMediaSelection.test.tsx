import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { BriskoCamProvider } from "@/components/BriskoCam";
import { Button } from "@/tessaline";
import { useMediaSelection } from "./useMediaSelection";

function Adding({ onEnd }: { onEnd: () => void }) {
	const { getMediaSelection, menu } = useMediaSelection({
		allowedTypes: ["images"],
		imageQuality: "small",
		selectionStyle: "multiSelect",
		telemetryTag: "note",
	});
	return (
		<>
			<Button label="Add" onPress={() => void getMediaSelection({}).then(onEnd)} />
			{menu}
		</>
	);
}

test("a second press on the button, before the menu is there, ends with the first one", async () => {
	const onEnd = jest.fn();
	render(
		<IntlProvider locale="en">
			<BriskoCamProvider>
				<Adding onEnd={onEnd} />
			</BriskoCamProvider>
		</IntlProvider>,
	);
	fireEvent.press(screen.getByText("Add"));
	fireEvent.press(screen.getByText("Add"));
	fireEvent.press(screen.getByText("Cancel"));
	await act(async () => undefined);
	expect(onEnd).toHaveBeenCalledTimes(2);
});
