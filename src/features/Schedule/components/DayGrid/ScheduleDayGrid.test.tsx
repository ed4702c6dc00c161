import { render, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { AuthorizationContext } from "@/providers/Authorization";
import { ScheduleDayGrid } from "./ScheduleDayGrid";

test.each([
	["every hour to users who may plan work", ["createRequests"], 24],
	["no hour to a worker, who may only create tasks", ["createTasks"], 0],
])("a screen reader offers %s", (_, rights, count) => {
	jest.replaceProperty(Platform, "OS", "android");
	render(
		<AuthorizationContext value={{ can: (right) => rights.includes(right) }}>
			<ScheduleDayGrid onPressDayGrid={() => undefined} />
		</AuthorizationContext>,
	);
	expect(screen.queryAllByRole("button")).toHaveLength(count);
});
