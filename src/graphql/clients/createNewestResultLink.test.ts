import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { isMutationOperation } from "@apollo/client/utilities";
import { Observable } from "rxjs";
import { pause } from "@/utils/pause";
import { createNewestResultLink } from "./createNewestResultLink";

const ENTRIES = gql`{ timeSheetEntries }`;
const CARD = gql`{ moneyManagementCard { status } }`;
const CLOCK_IN = gql`mutation ClockIn { done }`;
const FREEZE = gql`mutation MoneyManagementUpdateCardStatus { done }`;
const fetchPolicy = "no-cache";

/** Answers each query with what `read` returns when it arrives, after the next of `times` (never, if it is missing). */
function createClient(read: () => object, times: (number | undefined)[]) {
	const asked = jest.fn();
	const service = new ApolloLink(({ query }) => {
		return new Observable((observer) => {
			const isWrite = isMutationOperation(query);
			if (!isWrite) asked();
			const time = isWrite ? 10 : times.shift();
			const data = isWrite ? { done: true } : read();
			if (time === undefined) return;
			const timer = setTimeout(() => {
				observer.next({ data });
				observer.complete();
			}, time);
			return () => clearTimeout(timer);
		});
	});
	const client = new ApolloClient({
		cache: new InMemoryCache(),
		link: createNewestResultLink().concat(service),
		queryDeduplication: false,
	});
	return { client, asked };
}

test.each([
	[
		"a day's entries",
		ENTRIES,
		CLOCK_IN,
		{ timeSheetEntries: ["old"] },
		{ timeSheetEntries: ["old", "new"] },
	],
	[
		"a card",
		CARD,
		FREEZE,
		{ moneyManagementCard: { status: "ACTIVE" } },
		{ moneyManagementCard: { status: "FROZEN" } },
	],
])(
	"%s from before the answer to a write: the newer state counts",
	async (_, query, mutation, before, after) => {
		let known: object = before;
		const { client } = createClient(() => known, [50, 50]);
		const question = client.query({ query, fetchPolicy });
		known = after;
		await client.mutate({ mutation });
		expect((await question).data).toEqual(after);
	},
);

test("a write that no screen shows doesn't repeat a question", async () => {
	const { client, asked } = createClient(() => ({ timeSheetEntries: [] }), [50, 50]);
	const question = client.query({ query: ENTRIES, fetchPolicy });
	await client.mutate({ mutation: gql`mutation VisitCreateWaypoint { done }` });
	await question;
	expect(asked).toHaveBeenCalledTimes(1);
});

test("equal questions of one moment share a request, and one without an answer ends with that to a later one", async () => {
	const { client, asked } = createClient(
		() => ({ timeSheetEntries: [asked.mock.calls.length] }),
		[undefined, 20],
	);
	const first = client.query({ query: ENTRIES, fetchPolicy });
	const twin = client.query({ query: ENTRIES, fetchPolicy });
	await pause(120);
	expect(asked).toHaveBeenCalledTimes(1);
	const later = client.query({ query: ENTRIES, fetchPolicy });
	for (const { data } of await Promise.all([first, twin, later]))
		expect(data).toEqual({ timeSheetEntries: [2] });
});

test("a series of writes doesn't hold a question back, and what its answer lacks follows", async () => {
	let writes = 0;
	const { client } = createClient(() => ({ timeSheetEntries: [writes] }), Array(20).fill(50));
	const series = (async () => {
		while (writes < 20) {
			writes++;
			await client.mutate({ mutation: CLOCK_IN });
		}
	})();
	await client.query({ query: ENTRIES });
	expect(writes).toBeLessThan(20);
	await series;
	await pause(150);
	expect(client.readQuery({ query: ENTRIES })).toEqual({ timeSheetEntries: [20] });
});
