import { screen } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";

it("shows the instructions of a new job in place of its number", async () => {
	showScreen(() => {
		const { JobDetailsCard } = require(".");
		return () => <JobDetailsCard isCreate instructions="Ring twice" onPress={() => undefined} />;
	});
	expect(await screen.findByText("Ring twice")).toBeTruthy();
	expect(screen.queryByText(/#/)).toBeNull();
});
