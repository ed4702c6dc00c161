/** @jest-environment ./service/testEnvironment.js */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import { idOf } from "../../../../../service/core/records";
import { JobEdit } from ".";

const service = standIn();

const jobId = idOf("Job", 101);
const showSection = (section: string) => showScreen(JobEdit, { params: { jobId, section } });
const readJob = async () => {
	const all = await service.control("records", { type: "Job" });
	return all.find(({ id }: { id: string }) => id === jobId);
};

it("changes the instructions alone, and keeps what was typed when that is refused", async () => {
	const before = await readJob();
	const messages = ["Instructions are too long", "This job is locked"];
	const userErrors = messages.map((message, at) => ({ path: [`${at}`], message }));
	await service.control("fail", { operation: "JobEdit", kind: "userErrors", userErrors, times: 1 });
	showSection("Instructions");
	fireEvent.changeText(await screen.findByTestId("job-instructions-input"), "Ring twice");
	fireEvent.press(screen.getByText("Save Instructions"));
	for (const message of messages) expect(await screen.findByText(message)).toBeTruthy();

	fireEvent.press(screen.getByText("Save Instructions"));
	await waitFor(async () => expect((await readJob()).instructions).toBe("Ring twice"));
	const { salespersonId, customFields, title } = before;
	expect(await readJob()).toMatchObject({ salespersonId, customFields, title });
});

it("changes the title and leaves the other details as they are", async () => {
	const { salespersonId, customFields, jobNumber } = await readJob();
	showSection("job details");
	fireEvent.changeText(await screen.findByLabelText("Job title"), "Mowing");
	fireEvent.press(screen.getByText("Save Details"));
	await waitFor(async () => expect((await readJob()).title).toBe("Mowing"));
	expect(await readJob()).toMatchObject({ salespersonId, customFields, jobNumber });
});
