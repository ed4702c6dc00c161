/** @jest-environment ./service/testEnvironment.js */
import { act, renderHook } from "@testing-library/react-native";
import { around } from "../../../../scripts/jest/around";
import { standIn } from "../../../../scripts/jest/standIn";
import { idOf } from "../../../../service/core/records";

const service = standIn();

test("a job is billed once, though the answer got lost and the job's screen lists the invoice by now", async () => {
	Object.assign(require("@/utils/sentOnce").times, { arrival: 300, patience: 600, firstPause: 50 });
	const jobId = idOf("Job", 119);
	const invoices = async () =>
		(await service.control("records", { type: "Invoice" })).map(({ id }: { id: string }) => id);
	const { result } = renderHook(
		() => ({
			bill: require("./useBillJob").useBillJob(),
			create: require("./useInvoiceCreateFromJob").useInvoiceCreateFromJob().handleCreateFromJob,
		}),
		{ wrapper: around() },
	);
	const before = await invoices();
	const press = async () => {
		const known = { ids: await invoices() };
		return result.current.bill({
			jobId,
			part: {},
			known,
			create: () => result.current.create(jobId),
			// The job's screen isn't refreshed before the next press.
			finish: () => new Promise(() => undefined),
		});
	};
	await service.control("fail", { operation: "InvoiceCreateFromJob", kind: "cutOff", times: 1 });
	await act(() => expect(press()).rejects.toMatchObject({ networkErrors: "unconfirmed" }));
	await service.control("heal");
	const made = (await invoices()).filter((id: string) => !before.includes(id));
	expect(made).toHaveLength(1);
	expect(await act(press)).toBe(made[0]);
	expect(await invoices()).toHaveLength(before.length + 1);
});

test("while it is unclear what is due, the job can't be billed from another screen", async () => {
	const jobId = idOf("Job", 118);
	const { result } = renderHook(() => [1, 2].map(() => require("./useBillJob").useBillJob()), {
		wrapper: around(),
	});
	const [first, second] = result.current;
	const create = jest.fn(async () => "invoice");
	let decide = (_: Error) => {};
	const ask = () => new Promise<void>((_, reject) => (decide = reject));
	const asking = first({ jobId, part: {}, ask, create });
	expect(await second({ jobId, part: {}, create })).toBeUndefined();
	expect(create).not.toHaveBeenCalled();

	const cancelled = new Error("cancelled");
	decide(cancelled);
	await act(() => expect(asking).rejects.toBe(cancelled));
	expect(await act(() => second({ jobId, part: {}, create }))).toBe("invoice");
});
