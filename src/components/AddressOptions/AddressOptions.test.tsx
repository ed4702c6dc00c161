import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { outside } from "@/platform/outside";
import { storage } from "@/utils/storage";
import { AddressOptions, openMapURL } from ".";

jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useRoute: () => ({ name: "ClientView" }),
}));

const address = {
	street1: "12 Rue d'Été",
	street2: "",
	city: "Québec",
	province: "QC",
	postalCode: "G1R 2B5",
	country: "Canada",
};
const coordinates = { point: "45.5, -73.6" };
const text = "12%20Rue%20d'%C3%89t%C3%A9%2CQu%C3%A9bec%2CQC%2CG1R%202B5%2CCanada";
const google = "https://www.google.com/maps/dir/?api=1&destination=";

beforeEach(() => outside.reset());
const opened = () => outside.reported("link opened");

test.each([
	["Waze", { ...address, coordinates }, "https://waze.com/ul?ll=45.5,-73.6&navigate=yes"],
	["Waze", address, `https://waze.com/ul?q=${text}&navigate=yes`],
	["Waze", "5 Oak & Elm", "https://waze.com/ul?q=5%20Oak%20%26%20Elm&navigate=yes"],
	["Apple Maps", { ...address, coordinates }, `https://maps.apple.com/?daddr=${text}`],
	["Google Maps", { ...address, coordinates, geoStatus: "MANUAL_OVERRIDE" }, `${google}45.5,-73.6`],
	["An app of tomorrow", address, google + text],
])("%s finds %j", (app, destination, url) => {
	openMapURL(app, destination);
	expect(opened()).toEqual([url]);
});

test("a tap offers the apps that are installed, until one of them is to open always", async () => {
	await outside.send("apps installed", ["waze", "comgooglemaps"]);
	render(
		<IntlProvider locale="en">
			<AddressOptions address={address} />
		</IntlProvider>,
	);
	const tap = () => fireEvent.press(screen.getByLabelText(/^12 Rue/));
	await waitFor(() => {
		tap();
		expect(screen.getByText("Open in Waze")).toBeTruthy();
	});
	expect(screen.queryByText("Open in Apple Maps")).toBeNull();

	const choose = async (answer: string) => {
		fireEvent.press(screen.getByText("Open in Waze"));
		await outside.send("alert answered", answer);
	};
	await choose("Use once");
	tap();
	expect(opened()).toHaveLength(1);
	await choose("Always use");
	tap();
	expect(opened()).toHaveLength(3);
	expect(storage.readString("mapAppLaunchBehaviour")).toBe("Always use Waze");
});
