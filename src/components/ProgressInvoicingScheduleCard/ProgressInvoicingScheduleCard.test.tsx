import { render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { ProgressInvoicingScheduleCard } from "./ProgressInvoicingScheduleCard";

function show(
	mode: string,
	total: number,
	rows: [ratio: number | null, amount: number][],
	depositAmount?: number,
) {
	const nodes = rows.map(([ratio, amount], at) => ({ ratio, amount, isDeposit: at === 0 }));
	const progressInvoicingSchedule = { mode, scheduledInvoices: { nodes } };
	const amounts = { total, depositAmount };
	render(
		<IntlProvider locale="en">
			<ProgressInvoicingScheduleCard quote={{ progressInvoicingSchedule, amounts }} />
		</IntlProvider>,
	);
}
const warning = () => screen.queryByText(/quote total has changed/);

it.each([
	["amount", 30.3, 20.2, false],
	["amount", 30.3, 20.19, true],
	["percent", 30.3, 20.19, false],
])("in %s, %p in parts of 10.10 and %p is out of date: %p", (mode, total, second, isOutdated) => {
	show(mode, total, [
		[0.5, 10.1],
		[0.5, second],
	]);
	expect(Boolean(warning())).toBe(isOutdated);
});

it.each([
	[10.1, true, false],
	[12, true, true],
	[0, false, false],
])(
	"with a deposit of %p, a part is called that: %p, and is out of date: %p",
	(deposit, is, old) => {
		const rows: [number, number][] = [
			[0.5, 10.1],
			[0.5, 10.1],
		];
		show("amount", 20.2, rows, deposit);
		expect(Boolean(screen.queryByText("Required Deposit"))).toBe(is);
		expect(Boolean(screen.queryByText(/required deposit has changed/))).toBe(old);
	},
);

it("shows parts that add up to the total, however the cents fall", () => {
	show("percent", 5580.9, [
		[0.25, 1395.225],
		[0.75, 4185.675],
	]);
	for (const amount of ["$1,395.22", "$4,185.68"]) expect(screen.getByText(amount)).toBeTruthy();
});

it("writes shares as people do", () => {
	show("percent", 100, [
		[0.5, 50],
		[1 / 3, 33.33],
		[0.07, 7],
		[null, 0],
	]);
	for (const share of ["50%", "33.33%", "7%", "0%"]) expect(screen.getByText(share)).toBeTruthy();
});
