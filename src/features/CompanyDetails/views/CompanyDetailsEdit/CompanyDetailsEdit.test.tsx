/** @jest-environment ./service/testEnvironment.js */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";

const service = standIn();

test("an added unit keeps the house number that a colleague has corrected meanwhile", async () => {
	const stored = async () => (await service.control("records", { type: "Account" }))[0];
	showScreen(() => require("./CompanyDetailsEditLoader").CompanyDetailsEditLoader);
	const unit = await screen.findByLabelText("Address line 2");
	const { id, companyDetails } = await stored();
	const corrected = { ...companyDetails, street1: "21 Oak Street" };
	await service.control("update", { id, fields: { companyDetails: corrected } });
	fireEvent.changeText(unit, "Unit 4");
	fireEvent.press(screen.getByText("Save"));
	await waitFor(async () =>
		expect((await stored()).companyDetails).toMatchObject({
			street1: "21 Oak Street",
			street2: "Unit 4",
			city: companyDetails.city,
		}),
	);
});
