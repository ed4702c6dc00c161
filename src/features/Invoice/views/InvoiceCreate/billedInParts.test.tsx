/** @jest-environment ./service/testEnvironment.js */
import { gql } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { IntlProvider } from "react-intl";
import { startStandIn } from "../../../../../scripts/jest/standIn";
import type { Row } from "../../../../../service/core/types";

/** `CASES=300 npm run unit -- billedInParts` */
const CASES = Number(process.env.CASES ?? 8);
const SEED = Number(process.env.SEED ?? Date.now() % 100_000);

jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	open: jest.fn(),
}));

const TOTAL = gql`query Total($id: EncodedId!) { invoice(id: $id) { id amounts { total } } }`;

let service: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
	service = await startStandIn();
	await service.signIn();
	await service.control("set", { pageSize: 3 });
});
afterAll(() => service.stop());

let state = SEED;
const random = (below: number) => {
	state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
	return Math.floor((state / 2 ** 31) * below);
};
const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

const create = (type: string, fields: object): Promise<Row> =>
	service.control("create", { type, fields });

/** Somebody who bills only the rest, whenever he is asked. */
function startWork() {
	const { createGraphQLClient } = require("@/graphql/clients/createGraphQLClient");
	const { AuthorizationContext } = require("@/providers/Authorization");
	const { alerts } = require("@/platform/alerts");
	const apollo = createGraphQLClient();
	const wrapper = ({ children }: PropsWithChildren) => (
		<IntlProvider locale="en">
			<ApolloProvider client={apollo}>
				<AuthorizationContext value={{ can: () => true }}>{children}</AuthorizationContext>
			</ApolloProvider>
		</IntlProvider>
	);
	jest
		.spyOn(alerts, "alert")
		.mockImplementation((_title, _text, buttons) =>
			(buttons as Row[]).find(({ text }) => text === "Only the rest")?.onPress(),
		);
	const use = (hook: () => unknown) => renderHook(hook, { wrapper }).result.current as Row;
	return { apollo, use };
}

test("work with a discount that is billed in parts comes to what was agreed", async () => {
	const { useAskWhatToBill } = require("@/features/Job/forScreens");
	const { useInvoiceCreateFromJob } = require("@/features/Job");
	const { createInitialInvoice } = require("./formState");
	const { buildInvoiceCreateInputFromFormState: build } = require("./createInput");
	const { invoiceSaving } = require("./useInvoiceCreateMutation");
	const opened: jest.Mock = require("@/navigation/routes").open;
	const { apollo, use } = startWork();
	const ask = use(useAskWhatToBill) as unknown as (jobId: string) => Promise<void>;
	const { handleCreateFromJob } = use(useInvoiceCreateFromJob);
	const [{ id: taxRateId, tax }] = await service.control("records", { type: "TaxRate" });

	for (let round = 0; round < CASES; round++) {
		const { id: clientId } = await create("Client", { name: `Client ${round}` });
		const owned = { clientId, createdAt: new Date().toISOString() };
		const isShare = random(3) > 0;
		const discount = { type: isShare ? "Percent" : "Unit", rate: 1 + random(isShare ? 50 : 20) };
		const rate = random(2) ? { taxRateId, tax } : { taxRateId: null, tax: 0 };
		const quote = await create("Quote", { ...owned, taxRateId: rate.taxRateId, discount });
		const plan = { billingType: "FIXED_PRICE", jobType: "ONE_OFF", jobNumber: round };
		const job = await create("Job", { ...owned, ...plan, quoteId: quote.id });
		const costs: number[] = [];
		const order = async (count: number) => {
			for (let line = 0; line < count; line++) {
				const price = { quantity: 1 + random(4), unitPrice: (2000 + random(30_000)) / 100 };
				costs.push(price.quantity * price.unitPrice);
				const name = `Work ${costs.length}`;
				const fields = { name, ...price, taxable: true, category: "SERVICE", jobId: job.id };
				await create("JobLineItem", fields);
			}
		};
		await order(1 + random(6));
		const ids = [await handleCreateFromJob(job.id)];
		for (let part = random(2); part >= 0; part--) {
			await order(1 + random(6));
			await expect(ask(job.id)).rejects.toMatchObject({ userErrors: {} });
			const { initialInvoice } = opened.mock.lastCall?.[1] ?? {};
			const selected = { id: clientId, properties: [] };
			const filled = createInitialInvoice({
				account: {},
				customFieldConfigurations: [],
				client: selected,
				initialInvoice,
			});
			ids.push((await invoiceSaving(apollo).save({ input: build(filled, {}) })).id);
		}

		const subtotal = sum(costs);
		const off = isShare ? (subtotal * discount.rate) / 100 : discount.rate;
		const agreed = (subtotal - off) * (1 + rate.tax / 100);
		const totals = await Promise.all(
			ids.map(async (id) => {
				const { data } = await apollo.query({ query: TOTAL, variables: { id } });
				return data.invoice.amounts.total;
			}),
		);
		// Each bill rounds its own discount and tax.
		if (Math.abs(sum(totals) - agreed) > 0.01 * ids.length + 0.001)
			throw new Error(JSON.stringify({ SEED, round, discount, rate, costs, totals, agreed }));
	}
}, 600_000);

test.each([
	["Percent", 10],
	["Unit", 0],
])(
	"a bill that a colleague was quicker with leaves the form with what is left (%s)",
	async (type, left) => {
		const { useInvoiceCreateMutation } = require("./useInvoiceCreateMutation");
		const { attemptsInMemory } = require("@/hooks/useSaveOnce/attempts");
		const { use } = startWork();
		const createdAt = new Date().toISOString();
		const { id: clientId } = await create("Client", { name: "Ada Lovelace" });
		const quote = await create("Quote", { clientId, createdAt, discount: { type, rate: 10 } });
		const plan = { billingType: "FIXED_PRICE", jobType: "ONE_OFF", jobNumber: 1 };
		const job = await create("Job", { clientId, quoteId: quote.id, ...plan });
		const lines = await Promise.all(
			["Hedge", "Lawn"].map((name) =>
				create("JobLineItem", {
					name,
					quantity: 1,
					unitPrice: 100,
					category: "SERVICE",
					jobId: job.id,
				}),
			),
		);
		const values: Row = {
			knownInvoiceIds: [],
			discount: { discountType: type, discountRate: 10 },
			lineItems: lines.map(({ id, name }) => ({ id, name, quantity: 1, jobLineItemId: id })),
		} as never;
		const form = {
			getValues: () => values,
			setValue: (name: string, value: unknown) => Object.assign(values, { [name]: value }),
		};
		const bill = { clientId, jobIds: [job.id], invoiceNumber: "7", createdAt };
		const { id: invoiceId } = await create("Invoice", bill);
		const billed = { name: "Hedge", quantity: 1, unitPrice: 100, jobLineItemId: lines[0]?.id };
		await create("InvoiceLineItem", { ...billed, invoiceId });

		const { handleCreate } = use(() =>
			useInvoiceCreateMutation(attemptsInMemory(), { current: form }, job.id),
		);
		await expect(handleCreate({ clientId, lineItems: [] })).rejects.toMatchObject({
			userErrors: {},
		});
		expect(values.lineItems.map(({ name }: Row) => name)).toEqual(["Lawn"]);
		expect(values.discount).toEqual({ discountType: type, discountRate: left });
	},
);
