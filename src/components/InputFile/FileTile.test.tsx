import { MockedProvider } from "@apollo/client/testing/react";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { buildFileUpload, StatusCode } from "@/providers/FileUpload";
import { FileTile } from "./FileTile";

test("opens a picture among those that are there by now, though only others have changed", async () => {
	const gate = {
		...buildFileUpload({ name: "gate", type: "image/jpeg" }, "batch", 1),
		status: StatusCode.Completed,
		progress: 1,
	};
	const opened: string[][] = [];
	const tile = (others: string[]) => (
		<MockedProvider>
			<IntlProvider locale="en">
				<FileTile
					file={gate}
					texts={{}}
					onPreview={() => opened.push(others)}
					onRemove={() => undefined}
				/>
			</IntlProvider>
		</MockedProvider>
	);
	render(tile([]));
	// Waits for the thumbnail.
	await act(async () => undefined);
	screen.rerender(tile(["hedge"]));
	fireEvent.press(screen.getByLabelText("gate"));
	expect(opened).toEqual([["hedge"]]);
});
