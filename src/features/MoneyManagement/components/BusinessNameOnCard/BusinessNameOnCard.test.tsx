import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { Form } from "@/tessaline";
import { BusinessNameOnCard } from "./BusinessNameOnCard";

const tooLong = "Business name printed on card must be 24 characters or less";
const unprintable = "Name must not include special characters";

test.each([
	["Smith, Jones and Co.", undefined],
	["Smith & Sons", unprintable],
	["Greenfield Treasure Valley", tooLong],
])("a card with the name %s", async (businessName, refusal) => {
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
	if (refusal) await screen.findByText(refusal, { includeHiddenElements: true });
	else await waitFor(() => expect(save).toHaveBeenCalled());
	expect(save).toHaveBeenCalledTimes(refusal ? 0 : 1);
});
