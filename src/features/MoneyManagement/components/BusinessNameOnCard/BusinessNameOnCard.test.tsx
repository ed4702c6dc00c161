import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { Form } from "@/tessaline";
import { BusinessNameOnCard } from "./BusinessNameOnCard";

const tooLongError = "Business name printed on card must be 24 characters or less";
const specialCharactersError = "Name must not include special characters";

test.each([
	["Smith, Jones and Co.", undefined],
	["Smith & Sons", specialCharactersError],
	["Greenfield Treasure Valley", tooLongError],
])("a card with the name %s", async (businessName, expectedError) => {
	const save = jest.fn(async () => undefined);
	render(
		<IntlProvider locale="en">
			<Form
				initialValues={{ businessName }}
				onSubmit={save}
				onSubmitSuccess={() => undefined}
				saveButtonLabel="Save"
				showStickySaveButton
			>
				<BusinessNameOnCard enableBusinessName onCheckboxChange={() => undefined} />
			</Form>
		</IntlProvider>,
	);
	fireEvent.press(screen.getByText("Save"));
	if (expectedError) await screen.findByText(expectedError, { includeHiddenElements: true });
	else await waitFor(() => expect(save).toHaveBeenCalled());
	expect(save).toHaveBeenCalledTimes(expectedError ? 0 : 1);
});
