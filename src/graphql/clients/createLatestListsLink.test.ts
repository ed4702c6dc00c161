import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { Observable, of } from "rxjs";
import { answeredWrites } from "../offline/persistenceLink";
import { createLatestListsLink } from "./createLatestListsLink";

jest.mock("../offline/persistenceLink", () => ({
	answeredWrites: { timers: 0, notes: 0, completions: 0 },
}));

test.each([
	["a day's entries", "timers", gql`{ list: timeSheetEntries }`, ["old", "new"]],
	["a client's notes", "notes", gql`{ list: notes }`, ["old", "new"]],
	["a visit's state", "completions", gql`{ list: isComplete }`, ["old", "new"]],
	["clients, which no note changes,", "notes", gql`{ list: clients }`, ["old"]],
] as const)("%s that are older than the answer to a write", async (_, write, query, expected) => {
	const answers = [["old"], ["old", "new"]];
	const service = new ApolloLink(() => {
		const list = answers.shift();
		// The service answers the write while the first list is still being fetched.
		if (answers.length === 1) answeredWrites[write]++;
		return of({ data: { list } });
	});
	const client = new ApolloClient({
		cache: new InMemoryCache(),
		link: createLatestListsLink().concat(service),
	});
	expect((await client.query({ query })).data).toEqual({ list: expected });
});

test("a card that is older than the answer to its freezing", async () => {
	const query = gql`{ moneyManagementCard { status } }`;
	const answers = ["ACTIVE", "FROZEN"];
	const service = new ApolloLink(({ operationName }) => {
		if (operationName) return of({ data: { frozen: true } });
		return new Observable((observer) => {
			setTimeout(() => {
				observer.next({ data: { moneyManagementCard: { status: answers.shift() } } });
				observer.complete();
			});
		});
	});
	const client = new ApolloClient({
		cache: new InMemoryCache(),
		link: createLatestListsLink().concat(service),
	});
	const asked = client.query({ query });
	await client.mutate({ mutation: gql`mutation MoneyManagementUpdateCardStatus { frozen }` });
	expect((await asked).data).toEqual({ moneyManagementCard: { status: "FROZEN" } });
});
