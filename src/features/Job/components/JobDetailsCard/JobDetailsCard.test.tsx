import { screen } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";

it("shows a new job, which has no number yet, by its instructions", async () => {
	showScreen(() => {
		const { JobDetailsCard } = require(".");
		return () => <JobDetailsCard isCreate instructions="Ring twice" onPress={() => undefined} />;
	});
	expect(await screen.findByText("Ring twice")).toBeTruthy();
	expect(screen.queryByText(/#/)).toBeNull();
});
