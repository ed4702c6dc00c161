/** @jest-environment ./service/testEnvironment.js */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import { idOf } from "../../../../../service/core/records";

const service = standIn();

test("a visit with a time becomes one for any time of a day: its day is cleared and picked again", async () => {
	const { id } = await service.control("create", {
		type: "Visit",
		fields: {
			jobId: idOf("Job", 101),
			startAt: "2026-06-05T14:00:00.000Z",
			endAt: "2026-06-05T15:00:00.000Z",
			allDay: false,
		},
	});
	showScreen(() => require(".").VisitEditSchedule, { params: { visitId: id } });
	fireEvent.press((await screen.findAllByLabelText("Clear input"))[0] as never);
	fireEvent.press(screen.getByLabelText("Date"));
	fireEvent(screen.getByTestId("inputDate-Picker"), "valueChange", {}, new Date(2026, 5, 8, 12));
	fireEvent.press(screen.getAllByText("Done")[0] as never);
	fireEvent.press(screen.getByText("Save"));
	await waitFor(async () =>
		expect(await service.control("records", { id })).toMatchObject({
			startAt: expect.stringMatching(/^2026-06-08T/),
			allDay: true,
		}),
	);
});

test("a new hour leaves a visit on the day to which the office has moved it meanwhile", async () => {
	const at = (day: number, hour: number) => `2026-06-0${day}T${hour}:00:00.000Z`;
	const { id } = await service.control("create", {
		type: "Visit",
		fields: { jobId: idOf("Job", 101), startAt: at(4, 15), endAt: at(4, 16), allDay: false },
	});
	showScreen(() => require(".").VisitEditSchedule, { params: { visitId: id } });
	fireEvent.press(await screen.findByLabelText(/^Start/));
	await service.control("update", { id, fields: { startAt: at(5, 15), endAt: at(5, 16) } });
	fireEvent(screen.getByTestId("inputTime-Picker"), "valueChange", {}, new Date(at(4, 20)));
	fireEvent.press(screen.getAllByText("Done")[0] as never);
	fireEvent.press(screen.getByText("Save"));
	await waitFor(async () =>
		expect(await service.control("records", { id })).toMatchObject({
			startAt: at(5, 20),
			endAt: at(5, 21),
		}),
	);
});
