/** @jest-environment ./service/testEnvironment.js */
import { fireEvent, screen } from "@testing-library/react-native";
import { showScreen } from "../../../../scripts/jest/showScreen";
import { startStandIn } from "../../../../scripts/jest/standIn";

test("a day that couldn't be loaded is fetched again when today is pressed", async () => {
	const service = await startStandIn();
	await service.signIn();
	// A refusal, which isn't retried by itself.
	await service.control("fail", { operation: "*", kind: "status", status: 400 });
	showScreen(() => {
		const { Text } = require("react-native");
		const { useInitializeScheduleStore, useSelectToday } = require("@/providers/ScheduleStore");
		const { useSchedule } = require("./useSchedule");
		return function Day() {
			useInitializeScheduleStore();
			const { loading, error } = useSchedule();
			const shown = error ? "refused" : loading ? "loading" : "a day";
			return <Text onPress={useSelectToday()}>{shown}</Text>;
		};
	});
	await screen.findByText("refused");
	await service.control("heal");
	await new Promise((resolve) => setTimeout(resolve, 500));
	fireEvent.press(screen.getByText("refused"));
	await screen.findByText("a day");
	screen.unmount();
	await service.stop();
});
