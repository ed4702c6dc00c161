/** @jest-environment ./service/testEnvironment.js */
import { screen } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import { PropertySearch } from ".";

const service = standIn();

test("a client's first property is found, and nothing says before that there is none", async () => {
	const { id } = await service.control("create", { type: "Client", fields: { firstName: "Zora" } });
	const show = () => showScreen(PropertySearch, { params: { clientId: id } });
	show();
	await screen.findByText("No results found");
	screen.unmount();
	const [property] = await service.control("records", { type: "Property" });
	const fields = { clientId: id, name: "Cottage" };
	await service.control("update", { id: property.id, fields });
	show();
	await screen.findByText(/^(No results found|Cottage)$/);
	expect(screen.getByText("Cottage")).toBeTruthy();
});
